import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';

import {ChangeableGroup} from '../components/ChangeableGroup';
import {GroupList} from '../components/GroupList';

/** The groups that a contact has left. */
export default function PastGroups({contactId}: ScreenProps & {contactId: Id}) {
  return (
    <GroupList
      contactId={contactId}
      listKey="past"
      renderRow={(group) => <ChangeableGroup contactId={contactId} group={group} isPast />}
      emptyTitle={t('groups.pastGroupsScreen.emptyScreen')}
      testID="PastGroupsScreen"
    />
  );
}
