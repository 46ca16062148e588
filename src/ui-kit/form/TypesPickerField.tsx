import {AppConfig} from '#/core/config/AppConfig';
import {sameId} from '#/core/utils/values';
import type {PickerOption} from '#/ui-kit/inputs/OptionPicker';
import {PickerModal, type PickerModalProps} from '#/ui-kit/inputs/PickerModal';

/** Returns the options of a field that may stay empty. `none` is the label of the first one. */
export const optionsWithNone = (none: string, options: PickerOption[]): PickerOption[] => [
  {label: none, value: '', color: AppConfig.colors.disabledText},
  ...options,
];

/** A field to choose one of the site's types, countries etc. Without a `fieldValue`, it shows the chosen label. */
export const TypesPickerField = ({fieldValue, selectedValue, renderOptions, ...field}: PickerModalProps) => {
  const chosen = renderOptions.find(({value}) => sameId(value, selectedValue));
  // Add a nameless option for a value that isn't among them (yet): the phone's picker would show the first one.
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
