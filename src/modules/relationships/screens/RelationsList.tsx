/*
 * Gives the shared list a screen of its own and passes all props on, so `pageKey` decides what it
 * shows.
 */
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';

import {RelationList} from '../components/RelationList';
import type {RelationsKey} from '../types';

/** A contact's inactive relationships. */
export default function RelationsList(props: ScreenProps & {contactId: Id; pageKey: RelationsKey}) {
  return <RelationList {...props} />;
}
