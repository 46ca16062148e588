import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {sameId} from '#/core/utils/values';
import {PickerModal} from '#/ui-kit/inputs/PickerModal';

import {titleOf, type PriceField, type PriceOption, type PriceSelection} from '../prices';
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
  const [chosen] = chosenOf(entry, field);
  return (
    <PickerModal
      fieldLabel={fieldLabel}
      fieldValue={chosen && titleOf(chosen)}
      selectedValue={chosen?.id}
      onValueChange={(id) => onValueChange(items.find((option) => sameId(option.id, id)))}
      renderOptions={[
        {label: t('events.register.priceSets.emptyType'), value: '', color: AppConfig.colors.disabledText},
        ...items.map((option) => ({label: titleOf(option), value: option.id})),
      ]}
      error={error}
      testID={`PricePicker.${field.id}`}
    />
  );
};
