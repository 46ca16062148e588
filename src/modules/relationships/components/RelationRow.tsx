/*
 * Draws a relationship as a row for the contact on its other side. The row reads the relationship
 * from the store by id and works out names, role and menu as seen from `contactId`. A menu item
 * dispatches a change, and the row follows the status of that request: until it ends, the row is
 * pale and its menu has no items.
 */
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {DateUtils} from '#/core/utils/DateUtils';
import {isSet, type Id} from '#/core/utils/values';
import type {IconName} from '#/icons/Icons';
import {openContact} from '#/modules/contacts/openContact';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {RowMenu, type RowMenuItem} from '#/ui-kit/rows/RowMenu';

import {Actions} from '../actions';
import {seenFrom} from '../sides';
import {Selectors} from '../slice';
import type {Relationship, RelationshipChange, RelationsKey} from '../types';

type RelationRowProps = {id: string; componentId: PageId; contactId: Id; pageKey: RelationsKey};

/** A related contact, with the dates of the relationship and a menu of what the user may do with it. */
export const RelationRow = ({id, componentId, contactId, pageKey}: RelationRowProps) => {
  // Undefined once the relationship is gone from the store, for example after it was deleted.
  const relation = useAppSelector(Selectors.relation(id));
  // This action isn't dispatched; it only identifies the request. Its key contains the
  // relationship's id but not the change, so 'delete' finds a running 'enable' or 'disable' too.
  const isChanging = useRequestStatus(relation && Actions.changeRelationship(relation, 'delete')) === 'inprogress';
  // Has to stay above the return for a missing relationship, since hooks must run in the same
  // order on every render.
  const items = useMenu(relation, contactId, pageKey);
  if (!relation) return null;

  const {other, role} = seenFrom(relation, contactId);
  const period = periodOf(relation);
  // A disabled relationship stays pale. One that has merely passed its end date doesn't, as its
  // `is_active` is still set.
  return (
    <View style={(isChanging || !isSet(relation.is_active)) && styles.pale}>
      <View style={styles.row}>
        <ContactRow
          id={other.id}
          name={other.name}
          avatarUrl={other.picture}
          contactType={other.type}
          role={role}
          separator={false}
          removePaddingBottom={Boolean(period)}
          onPress={() => openContact(componentId, other.id, {contact_type: other.type})}
          wrapperStyles={styles.contact}
          testID={`RelationRow.${id}`}
        />
        <RowMenu
          name={other.name}
          items={isChanging ? [] : items}
          buttonTestID="ContactRow.actionButton"
          testID="ManageRelationshipsModal"
        />
      </View>
      {period !== '' && <ClockText text={period} style={styles.period} testID="RelationRow.date" />}
    </View>
  );
};

/** Both dates are calendar days, so they aren't converted between time zones. */
const periodOf = ({start_date, end_date}: Relationship): string => {
  // Only the first ten characters are the day: '2024-03-05 00:00:00' is cut to '2024-03-05'. A
  // missing date is passed through and counts as none below.
  const [start, end] = [start_date, end_date].map((day) => day && DateUtils.formatDate(day.slice(0, 10), 'L'));
  // Two dates give a range, a single one gets the word for "from" or "to", and none gives ''. The
  // empty text leaves out the line with the period and lets the contact row keep its bottom
  // padding.
  if (start && end) return `${start} - ${end}`;
  if (start) return `${t('relationships.relationshipsScreen.from')} ${start}`;
  return end ? `${t('relationships.relationshipsScreen.to')} ${end}` : '';
};

/**
 * The names are also part of the message keys that the menu builds, so a new change needs its
 * alert texts as well.
 */
const CHANGES: Record<RelationshipChange, {icon: IconName; title: MessageKey}> = {
  enable: {icon: 'Enable', title: 'common.enable'},
  disable: {icon: 'Disable', title: 'common.disable'},
  delete: {icon: 'LargeDelete', title: 'contacts.editInfo.alert.alertDeleteButton'},
};

/**
 * Accepts a missing relationship, because the row has to call it before it knows whether there is
 * one.
 */
const useMenu = (relation: Relationship | undefined, contactId: Id, pageKey: RelationsKey): RowMenuItem[] => {
  const dispatch = useDispatch();
  const mayEdit = usePermissionFor('relationship.edit', contactId);
  const mayDisable = usePermissionFor('relationship.disable', contactId);
  // Without the permission to edit there is no menu at all, not even for deleting. The permission
  // to disable only decides about enabling and disabling.
  if (!relation || !mayEdit) return [];

  const isEnabled = isSet(relation.is_active);
  // An enabled relationship among the inactive ones has ended, so disabling it would change nothing.
  const hasEnded = isEnabled && pageKey.startsWith('inactive');
  // The question names the contact whose list is shown, not the one in the row.
  const {own} = seenFrom(relation, contactId);
  // For 'enable' the title's key ends in `enableAlertTitle` and the message's in
  // `enableAlertSubtitle`. Enabling and disabling share a test ID, as only one of them is offered
  // at a time.
  const change = (name: RelationshipChange): RowMenuItem => ({
    key: name,
    icon: CHANGES[name].icon,
    title: t(CHANGES[name].title),
    question: {
      title: t(`relationships.createRelationScreen.alert.${name}AlertTitle`, {name: own.name}),
      message: t(`relationships.createRelationScreen.alert.${name}AlertSubtitle`),
    },
    onPress: () => dispatch(Actions.changeRelationship(relation, name)),
    testID: `ManageRelationshipsModal.${name === 'delete' ? name : 'enableDisable'}Button`,
  });
  // Only ids are passed; the form takes the relationship itself from the store.
  const passProps = {contactId, relationId: relation.id};
  // With both permissions, an enabled relationship among the active ones gets edit, disable and
  // delete, and a disabled one gets edit, enable and delete. An enabled one among the inactive
  // ones gets only edit and delete.
  return [
    {
      key: 'edit',
      icon: 'LargeEdit',
      title: t('linkRow.edit'),
      onPress: () => void NavigationService.showModal('relationships.CreateRelationship', {passProps}),
      testID: 'ManageRelationshipsModal.editButton',
    },
    ...(mayDisable && !hasEnded ? [change(isEnabled ? 'disable' : 'enable')] : []),
    change('delete'),
  ];
};

const styles = StyleSheet.create({
  pale: {opacity: 0.5},
  row: {flexDirection: 'row', alignItems: 'center'},
  contact: {flex: 1},
  period: {marginLeft: 76, marginTop: 4, marginBottom: 12},
});
