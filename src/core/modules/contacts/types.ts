import type {Id} from '#/core/utils/values';

/** A contact as the server sends it; which fields a record has depends on the request. */
export type Contact = {id?: Id; contact_id?: Id; display_name?: string; image_URL?: string; [field: string]: unknown};
