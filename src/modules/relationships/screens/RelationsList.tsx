import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';

import {RelationList} from '../components/RelationList';
import type {RelationsKey} from '../types';

/** Whom a contact was related to. */
export default function RelationsList(props: ScreenProps & {contactId: Id; pageKey: RelationsKey}) {
  return <RelationList {...props} />;
}
