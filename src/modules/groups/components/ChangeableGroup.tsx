import {shallowEqual, useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {hasPermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {RowMenu} from '#/ui-kit/rows/RowMenu';

import {Actions} from '../actions';
import type {GroupChange, GroupContact} from '../types';
import {GroupRow} from './GroupRow';

const CHANGES = {
  remove: {icon: 'Remove', question: 'groups.groupsScreen.alert.title'},
  rejoin: {icon: 'Rejoin', question: 'groups.pastGroupsScreen.alert.title'},
  delete: {icon: 'LargeDelete', question: 'groups.groupsScreen.alert.deleteTitle'},
} as const;

type ChangeableGroupProps = {contactId: Id; group: GroupContact; isPast?: boolean};

/** A group that a contact is or was in, with a menu of what the user may do with it. */
export const ChangeableGroup = ({contactId, group, isPast = false}: ChangeableGroupProps) => {
  const dispatch = useDispatch();
  const offset = useServerOffset();
  const userName = useAppSelector(ContactsSelectors.contact(contactId))?.display_name ?? '';
  const changes: GroupChange[] = isPast ? ['rejoin', 'delete'] : ['remove', 'delete'];
  const allowed = useAppSelector(
    (state) => changes.filter((change) => hasPermissionFor(`group.${change}`, contactId)(state)),
    shallowEqual,
  );
  const isBusy = useRequestStatus(Actions.changeGroup(contactId, group, 'remove')) === 'inprogress';

  const items = allowed.map((change) => {
    const title = t(`groups.groupsScreen.${change}Title`);
    const message = t(CHANGES[change].question, {userName, groupName: group.title});
    return {
      key: change,
      title,
      icon: CHANGES[change].icon,
      question: {title, message},
      onPress: () => dispatch(Actions.changeGroup(contactId, group, change)),
      testID: `EditGroupModal.${change}Button`,
    };
  });

  const [by, method, date] = isPast
    ? [t('groups.groupsScreen.pastDeletedBy'), group.out_method, group.out_date]
    : [t('groups.groupsScreen.actualAdedBy'), group.in_method, group.in_date];
  return (
    <GroupRow
      title={group.title}
      subtitle={method && `${by.trim()} ${method}`}
      date={DateUtils.formatDateFromServer(date, 'L', offset)}
      isBusy={isBusy}
    >
      <RowMenu
        name={group.title}
        items={isBusy ? [] : items}
        buttonTestID="GroupRow.editButton"
        testID="EditGroupModal"
      />
    </GroupRow>
  );
};
