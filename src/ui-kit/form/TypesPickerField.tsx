import {AppConfig} from '#/core/config/AppConfig';
import {sameId} from '#/core/utils/values';
import type {PickerOption} from '#/ui-kit/OptionPicker';
import {PickerModal, type PickerModalProps} from '#/ui-kit/PickerModal';

/** The options of a field that may stay empty: `none` stands first. */
export const optionsWithNone = (none: string, options: PickerOption[]): PickerOption[] => [
  {label: none, value: '', color: AppConfig.colors.disabledText},
  ...options,
];

/** Chooses one of the site's types, countries … Without a `fieldValue` the closed field names the chosen option. */
export const TypesPickerField = ({fieldValue, onValueChange, ...field}: PickerModalProps) => {
  const chosen = field.renderOptions.find(({value}) => sameId(value, field.selectedValue));
  return (
    <PickerModal
      {...field}
      fieldValue={fieldValue ?? chosen?.label}
      onValueChange={(value) => onValueChange?.(value, 0)}
    />
  );
};
