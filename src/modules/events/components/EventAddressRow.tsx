import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import type {Event} from '../types';

const PARTS = ['street_address', 'city', 'state_province_id.name', 'postal_code', 'country_id.name'] as const;

/** Returns an event's address in one line. */
export const addressOf = (event: Event): string =>
  PARTS.map((part) => event[`loc_block_id.address_id.${part}`])
    .filter(Boolean)
    .join(', ');

/** Renders nothing for an event without an address. */
export const EventAddressRow = ({event}: {event: Event}) => {
  const address = addressOf(event);
  return address ? (
    <View style={styles.row}>
      <Icons.Location size={16} />
      <Text style={styles.text}>{address}</Text>
    </View>
  ) : null;
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flex: 1, fontSize: 15, lineHeight: 20, color: colors.textFieldLabel},
});
