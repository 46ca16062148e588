import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {sameId} from '#/core/utils/values';
import {PickerModal} from '#/ui-kit/inputs/PickerModal';

import type {PriceField, PriceOption, PriceSelection} from '../prices';
import {chosenOf} from '../priceSelection';

type PricePickerProps = {
  field: PriceField;
  entry: PriceSelection | undefined;
  fieldLabel: string;
  error?: boolean;
  /** Called without an option when the choice is removed. */
  onValueChange: (option?: PriceOption) => void;
};

/** Picks one price from a list, or none. */
export const PricePicker = ({field, entry, fieldLabel, error, onValueChange}: PricePickerProps) => {
  const {items = []} = field;
  return (
    <PickerModal
      fieldLabel={fieldLabel}
      fieldValue={chosenOf(entry, field)[0]?.amount_currency}
      selectedValue={entry?.filed_value_id[0]}
      onValueChange={(id) => onValueChange(items.find((option) => sameId(option.id, id)))}
      renderOptions={[
        {label: t('events.register.priceSets.emptyType'), value: '', color: AppConfig.colors.disabledText},
        ...items.map(({id, amount_currency}) => ({label: amount_currency, value: id})),
      ]}
      error={error}
      testID={`PricePicker.${field.id}`}
    />
  );
};
