import type {Id} from '#/core/utils/values';

export type Tag = {id: Id; name: string; [field: string]: unknown};
