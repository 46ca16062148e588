import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

import type {Membership} from '../types';
import {MemberPicture, nameOfMember} from './MemberPicture';
import {Period, useDay} from './Period';

/** The member, shown above the membership's details. */
export const MemberHeader = ({membership}: {membership: Membership}) => {
  const day = useDay();
  return (
    <View style={styles.header}>
      <MemberPicture membership={membership} />
      <Text style={styles.name}>{nameOfMember(membership)}</Text>
      <Text style={styles.type}>{membership['membership_type_id.name']}</Text>
      <Period text={day(membership.join_date, 'LL')} status={membership['status_id.label']} />
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  header: {alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 16},
  name: {marginTop: 4, textAlign: 'center', fontSize: fonts.regular, color: colors.primaryText},
  type: {textAlign: 'center', fontSize: fonts.listItemDate, color: colors.subtitle},
});
