import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import type {Event} from '../types';

const PARTS = ['street_address', 'city', 'state_province_id.name', 'postal_code', 'country_id.name'] as const;

/** Where an event takes place, as one writes it on a letter. */
export const addressOf = (event: Partial<Event>): string =>
  PARTS.map((part) => event[`loc_block_id.address_id.${part}`])
    .filter(Boolean)
    .join(', ');

type EventAddressRowProps = {event: Partial<Event> | undefined; displayIcon?: boolean};

/** Nothing for an event without an address. */
export const EventAddressRow = ({event, displayIcon}: EventAddressRowProps) =>
  event?.address ? (
    <View style={styles.row}>
      {displayIcon ? <Icons.Location size={16} /> : null}
      <Text style={[styles.text, displayIcon && styles.besideIcon]}>{addressOf(event)}</Text>
    </View>
  ) : null;

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flex: 1, fontSize: 15, lineHeight: 20, color: colors.primaryText},
  besideIcon: {color: colors.textFieldLabel},
});
