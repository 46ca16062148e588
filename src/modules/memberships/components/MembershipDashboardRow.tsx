import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Selectors} from '../slice';
import type {Membership} from '../types';
import {MemberPicture, nameOfMember} from './MemberPicture';
import {usePeriod} from './Period';

type MembershipDashboardRowProps = {id: Id; onPress: (membership: Membership) => void};

/** A membership and its member. A press on the picture opens the member's page, one on the rest the membership. */
export const MembershipDashboardRow = ({id, onPress}: MembershipDashboardRowProps) => {
  const membership = useAppSelector(Selectors.membership(id)) ?? {id};
  const period = usePeriod(membership);
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <MemberPicture membership={membership} />
      </View>
      <Touchable onPress={() => onPress(membership)} style={styles.details} testID={`MembershipDashboardRow.${id}`}>
        <View style={styles.title}>
          <Text style={styles.name}>{nameOfMember(membership)}</Text>
          <RowArrow />
        </View>
        <Text style={styles.detail}>{membership['membership_type_id.name']}</Text>
        <Text style={styles.detail}>{membership['status_id.label']}</Text>
        {!!period && <ClockText text={period} style={styles.period} />}
      </Touchable>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 10, paddingHorizontal: 16},
  picture: {paddingTop: 12},
  details: {flex: 1, paddingVertical: 12},
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, fontSize: fonts.listItemName, color: colors.primaryText},
  detail: {fontSize: 14, color: colors.listItemDate},
  period: {marginTop: 6},
});
