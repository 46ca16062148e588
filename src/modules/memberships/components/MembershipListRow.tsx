import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {Membership} from '../types';
import {Period, useDay, usePeriod} from './Period';

const nameOf = ({'membership_type_id.name': type = '', by_relationship_label: relationship}: Membership) =>
  relationship ? `${type} ${t('memberships.membershipsScreen.byRelationshipLabel')}` : type;

type MembershipListRowProps = {
  membership: Membership;
  /** Opens the membership. Missing on the membership's own page, where the row shows the join date, not the period. */
  onPress?: () => void;
};

/** One of a contact's memberships. */
export const MembershipListRow = ({membership, onPress}: MembershipListRowProps) => {
  const day = useDay();
  const period = usePeriod(membership);
  const joined = day(membership.join_date, 'LL');
  const since = joined && `${t('memberships.membershipsScreen.since')} ${joined}`;
  return (
    <Touchable onPress={onPress} style={styles.row} testID={`MembershipListRow.${membership.id}`}>
      <View style={styles.title}>
        <Text style={styles.name}>{nameOf(membership)}</Text>
        {onPress && <RowArrow />}
      </View>
      <Period text={onPress ? period : since} status={membership['status_id.label']} />
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {gap: 8, paddingVertical: 12, paddingHorizontal: 16},
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, fontSize: fonts.regular, color: colors.primaryText},
});
