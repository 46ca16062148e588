import {Fragment, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {sameId, type Id} from '#/core/utils/values';
import {useChangeAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {Text} from '#/ui-kit/Text';

import {titleOf, type PriceField, type PriceOption, type PriceSelection} from '../prices';
import {entryOf, isChosen, MAX_QUANTITY, totalOf} from '../priceSelection';
import {Counter} from './Counter';
import {PricePicker} from './PricePicker';
import type {PriceChoice} from './usePriceChoice';

type PriceSetFieldsProps = {
  prices: PriceChoice;
  /** Label of the fields in which a price is picked from a list. */
  pickerLabel: string;
  /** Ids of required fields that were left empty. */
  missing: Id[];
};

/** The form fields for an event's fees; nothing for a free event. */
export const PriceSetFields = ({prices, pickerLabel, missing}: PriceSetFieldsProps) => {
  const {fields, selection, choose} = prices;
  if (!fields.length) return null;
  return (
    <>
      <ListSectionHeader title={t('events.register.eventFee')} />
      {fields.filter(isShown).map((field, i) => {
        const isMissing = missing.some((id) => sameId(id, field.id));
        return (
          <Fragment key={field.id}>
            {i > 0 && <ListSpacer />}
            <Text accessibilityRole="header" style={[styles.label, isMissing && styles.missing]}>
              {field.label}
            </Text>
            {controls[field.type]({
              field,
              entry: entryOf(selection, field),
              choose: (option, step) => choose(field, option, step),
              pickerLabel,
              isMissing,
            })}
          </Fragment>
        );
      })}
    </>
  );
};

type ControlProps = {
  field: PriceField;
  entry: PriceSelection | undefined;
  choose: (option?: PriceOption, step?: 1 | -1) => void;
  pickerLabel: string;
  isMissing: boolean;
};

/** By field type. Fields of unknown types aren't shown. */
const controls: Record<string, (props: ControlProps) => ReactNode> = {
  Text: ({field: {items = []}, entry, choose}) => (
    <View style={styles.quantity}>
      <Counter
        value={entry?.filed_value_count ?? 0}
        inputRange={[0, MAX_QUANTITY]}
        increaseValue={() => choose(items[0], 1)}
        decreaseValue={() => choose(items[0], -1)}
        label={items[0].label}
      />
      <Text style={styles.price}>{items[0].amount_currency}</Text>
    </View>
  ),
  Select: ({field, entry, choose, pickerLabel, isMissing}) => (
    <View style={styles.picker}>
      <PricePicker field={field} entry={entry} fieldLabel={pickerLabel} error={isMissing} onValueChange={choose} />
    </View>
  ),
  Radio: ({field: {items = []}, entry, choose}) =>
    items.map((option) => (
      <RadioButtonRow
        key={option.id}
        title={titleOf(option)}
        checked={isChosen(entry, option)}
        onPress={() => choose(option)}
      />
    )),
  CheckBox: ({field: {items = []}, entry, choose}) =>
    items.map((option) => (
      <CheckboxRow
        key={option.id}
        title={option.label}
        subtitle={option.amount_currency}
        checked={isChosen(entry, option)}
        onPress={() => choose(option)}
      />
    )),
};

const isShown = ({type, items}: PriceField) => Object.hasOwn(controls, type) && Boolean(items?.length);

/** The total price of the selection. */
export const TotalRow = ({prices, currencySymbol = ''}: {prices: PriceChoice; currencySymbol?: string}) => {
  const title = t('events.register.totalPrice');
  const sum = `${currencySymbol} ${totalOf(prices.fields, prices.selection)}`.trim();
  useChangeAnnouncement(`${title} ${sum}`);
  return prices.fields.length ? (
    <View style={styles.total} testID="TotalRow">
      <Text style={styles.totalTitle}>{title}</Text>
      <Text style={styles.sum}>{sum}</Text>
    </View>
  ) : null;
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  label: {paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4, fontFamily: fonts.semiBold, fontSize: 15},
  missing: {color: colors.error},
  quantity: {minHeight: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 16},
  price: {flex: 1, textAlign: 'right', fontSize: 15, color: colors.primaryText},
  picker: {paddingHorizontal: 16},
  total: {paddingHorizontal: 16, paddingVertical: 8, flexDirection: 'row', justifyContent: 'space-between', gap: 16},
  totalTitle: {flexShrink: 1, fontSize: 15, color: colors.textFieldLabel},
  sum: {fontFamily: fonts.semiBold, fontSize: 15, color: colors.primaryText},
});
