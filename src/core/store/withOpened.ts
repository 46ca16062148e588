import type {Id} from '#/core/utils/values';

import {withIds} from './pagedList';

/** How many opened records of a kind are kept for offline use, besides those of its lists. */
const MAX_OPENED = 100;

/** Adds the id of a record that is being opened to those opened before, latest first. */
export const withOpened = (opened: string[], id: Id): string[] => withIds([String(id)], opened).slice(0, MAX_OPENED);
