import type {Id} from '#/core/utils/values';

export type Group = {id: Id; title: string; name?: string; [field: string]: unknown};
