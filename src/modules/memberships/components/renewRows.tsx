import {StyleSheet} from 'react-native';

import {t, type MessageKey} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {openContact, Selectors as ContactsSelectors} from '#/modules/contacts';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import type {RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';

import type {Membership} from '../types';
import {MemberHeader} from './MemberHeader';
import {MembershipListRow} from './MembershipListRow';
import {endOf, useDay} from './Period';

type RenewRowsOptions = {
  componentId: PageId;
  /** Opened from everybody's memberships, so that the page has to show the member, too. */
  isDashboard: boolean;
  /** Missing if the user may not renew it. */
  onRenew?: () => void;
  /** The membership has just been fetched. An older one can't be renewed, as it may have been paid for since. */
  isFresh: boolean;
};

/** The rows of a membership's page. */
export const renewRows = (membership: Membership, options: RenewRowsOptions): RowTable => {
  const {componentId, isDashboard, onRenew, isFresh} = options;
  const canRenew = isSet(membership.can_renewal);
  return {
    membershipRow: () =>
      isDashboard ? <MemberHeader membership={membership} /> : <MembershipListRow membership={membership} />,
    startDateRow: ({title}) => <DayRow title={title as MessageKey} day={membership.start_date} />,
    endDateRow: ({title}) => (
      <DayRow title={title as MessageKey} day={membership.end_date} whenEmpty={endOf(membership, undefined)} />
    ),
    sectionHeader: ({titleRenew, titleByRelationship}) =>
      canRenew ? (
        <ListSectionHeader title={t(titleRenew as MessageKey)} />
      ) : (
        <RelationshipHeader membership={membership} title={titleByRelationship as MessageKey} />
      ),
    renewDetails: () =>
      canRenew ? (
        <RenewalPayment membership={membership} />
      ) : (
        <Relationship componentId={componentId} membership={membership} />
      ),
    renewButton: () =>
      canRenew && onRenew ? (
        <BorderButton
          title={t('memberships.renewScreen.renewText')}
          onPress={onRenew}
          disabled={!isFresh}
          style={styles.button}
          testID="RenewMembership.renewButton"
        />
      ) : null,
  };
};

const DayRow = ({title, day, whenEmpty}: {title: MessageKey; day?: string; whenEmpty?: string}) => {
  const write = useDay();
  return <TwoColumnsRow title={t(title)} text={write(day, 'LL') || whenEmpty} />;
};

const RenewalPayment = ({membership}: {membership: Membership}) => {
  const day = useDay();
  return (
    <>
      <TwoColumnsRow title={t('memberships.renewScreen.amount')} text={membership.format_renewal_amount} />
      <TwoColumnsRow
        title={t('memberships.renewScreen.recieved')}
        text={day(membership.last_payment_receive_date || membership.join_date)}
      />
      <TwoColumnsRow title={t('memberships.renewScreen.paymentMethod')} text={membership.payment_instrument} />
      <ListItemSeparator kind="long" />
    </>
  );
};

/** The contact who holds the membership, if this contact only has it through a relationship. */
const useHolder = ({by_relationship_contact_id: id}: Membership) => useAppSelector(ContactsSelectors.contact(id));

const RelationshipHeader = ({membership, title}: {membership: Membership; title: MessageKey}) =>
  useHolder(membership) ? <ListSectionHeader title={t(title)} /> : <ListItemSeparator kind="long" />;

const Relationship = ({componentId, membership}: {componentId: PageId; membership: Membership}) => {
  const holder = useHolder(membership);
  const {by_relationship_contact_id: id, by_relationship_label: label} = membership;
  if (!id && !label) return null;
  return (
    <TwoColumnsRow
      title={label}
      text={holder?.display_name ?? membership['by_relationship_contact_id.display_name']}
      onTextPress={holder && id ? () => openContact(componentId, id, holder) : undefined}
    />
  );
};

const styles = StyleSheet.create({button: {margin: 16}});
