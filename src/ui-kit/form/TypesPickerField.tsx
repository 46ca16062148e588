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
export const TypesPickerField = ({fieldValue, selectedValue, renderOptions, ...field}: PickerModalProps) => {
  const chosen = renderOptions.find(({value}) => sameId(value, selectedValue));
  // A value that isn't among the options, or not yet, gets a nameless one: the phone's picker would show the first.
  const isUnknown = Boolean(selectedValue) && !chosen;
  return (
    <PickerModal
      {...field}
      fieldValue={fieldValue ?? chosen?.label}
      selectedValue={selectedValue}
      renderOptions={isUnknown ? [...renderOptions, {label: fieldValue ?? '', value: selectedValue}] : renderOptions}
    />
  );
};
