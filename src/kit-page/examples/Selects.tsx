/*
 * Exports examples of fields and dialogs for choosing a value, from a select field to a range
 * slider. Small wrapper components hold the chosen value in state and hand it back as a prop, so a
 * choice made in the example becomes visible. The wrappers share two lists, one with options for
 * the fields and one with sort orders for the dialogs. Dialogs have a second state for visibility,
 * which their close callback resets.
 */
import {useState} from 'react';

import {Icons} from '#/icons/Icons';
import {StandalonePage} from '#/testing/StandalonePage';
import {Button} from '#/ui-kit/buttons/Button';
import {PickerModal} from '#/ui-kit/inputs/PickerModal';
import {RangeSlider} from '#/ui-kit/inputs/RangeSlider';
import {SelectField} from '#/ui-kit/inputs/SelectField';
import {SelectItemModal} from '#/ui-kit/inputs/SelectItemModal';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';
import {samples} from '../samples';

/**
 * The prompt has an empty string as its value and real options have numbers, so a selected value
 * is typed as string or number.
 */
const options = [
  {label: 'Select type...', value: '', color: '#9e9e9e'},
  {label: 'Meeting', value: 1},
  {label: samples.longWord, value: 2},
  {label: samples.ukrainian, value: 3},
];

const orders = [
  {id: 1, value: 'display_name asc', label: 'Name A–Z'},
  {id: 2, value: 'display_name desc', label: 'Name Z–A'},
  {id: 3, value: 'created asc', label: samples.longWord},
];

const Select = ({disabled, error}: {disabled?: boolean; error?: string}) => {
  // The disabled example starts with option 2, so it shows a filled field. Otherwise the value is
  // '', and `&& value` below makes the search find nothing: the prompt's label is not passed as
  // the field's text, and `fieldValue` is undefined.
  const [value, setValue] = useState<string | number>(disabled ? 2 : '');
  return (
    <StandalonePage>
      <SelectField
        fieldLabel="Type"
        fieldValue={options.find((option) => option.value === value && value)?.label}
        selectedValue={value}
        onValueChange={setValue}
        renderOptions={options}
        disabled={disabled}
        error={error}
      />
    </StandalonePage>
  );
};

const Picker = () => {
  // Starts on option 3, so the field shows the Ukrainian label. Unlike in `Select`, the search has
  // no extra condition: choosing the prompt, whose value is '', passes on its label.
  const [value, setValue] = useState<string | number>(3);
  return (
    <StandalonePage>
      <PickerModal
        fieldLabel="Status"
        fieldValue={options.find((option) => option.value === value)?.label}
        selectedValue={value}
        onValueChange={setValue}
        renderOptions={options}
      />
    </StandalonePage>
  );
};

const Sorting = () => {
  // The order is identified by the `value` of an item, not by its `id`, so this string must match
  // an entry of `orders`.
  const [order, setOrder] = useState('display_name asc');
  return (
    <StandalonePage>
      <SortingRow items={orders} selectedValue={order} modalTitle="Sort contacts by" onApply={setOrder} />
    </StandalonePage>
  );
};

const Choice = () => {
  // Open from the start, so the dialog is seen without a press. The button opens it again after
  // closing.
  const [isVisible, setIsVisible] = useState(true);
  // Undefined until something is applied, which leaves 'Choose' on the button. Afterwards the
  // button shows the value, not the label. Nine generated items follow the three orders to make
  // the list long: index 0 gives id 4, value '0' and 'Order 4', and index 8 gives id 12, so ids
  // stay unique.
  const [value, setValue] = useState<string>();
  return (
    <StandalonePage>
      <Button title={value ?? 'Choose'} onPress={() => setIsVisible(true)} />
      <SelectItemModal
        items={[...orders, ...Array.from({length: 9}, (_, i) => ({id: i + 4, value: `${i}`, label: `Order ${i + 4}`}))]}
        selectedValue={value}
        title="Change interviewer"
        applyButtonTitle="Change"
        isVisible={isVisible}
        onApplyPress={setValue}
        onClose={() => setIsVisible(false)}
      />
    </StandalonePage>
  );
};

const Actions = () => {
  const [isVisible, setIsVisible] = useState(true);
  // Holds what the sheet passes to `onHide`, and is shown as the button's title. Closing and
  // choosing are separate callbacks here: `onClose` changes visibility, `onHide` the choice.
  const [chosen, setChosen] = useState('Photo');
  return (
    <StandalonePage>
      <Button title={chosen} onPress={() => setIsVisible(true)} />
      <ActionSheetModal
        items={[
          {key: 'camera', title: 'Take photo', icon: Icons.ImageTakePhoto},
          {key: 'library', title: samples.ukrainian, icon: Icons.ImageFromLibrary},
          {key: 'plain', title: 'Without an icon'},
        ]}
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        onHide={setChosen}
        testID="kitActions"
      />
    </StandalonePage>
  );
};

const Slider = ({disabled}: {disabled?: boolean}) => {
  // One object holds both ends, so a change replaces them together and the text above never shows
  // a new low with an old high. The test ids are left out when disabled, because both slider
  // examples are on the page at once and would otherwise share them.
  const [range, setRange] = useState({low: 100, high: 1250});
  return (
    <>
      <Text testID={disabled ? undefined : 'kitRange'}>
        {range.low} – {range.high}
      </Text>
      <RangeSlider
        {...range}
        max={2500}
        disabled={disabled}
        onValueChanged={(low, high) => setRange({low, high})}
        accessibilityLabel="Amount"
        testID={disabled ? undefined : 'kitSlider'}
      />
    </>
  );
};

export const examples: Example[] = [
  {name: 'SelectField', height: 260, Component: () => <Select />},
  {name: 'SelectField, failed', height: 80, Component: () => <Select error="Required" />},
  {name: 'SelectField, disabled', height: 80, Component: () => <Select disabled />},
  {name: 'PickerModal', height: 260, Component: Picker},
  {name: 'SortingRow', height: 320, Component: Sorting},
  {name: 'SelectItemModal', height: 480, Component: Choice},
  {name: 'ActionSheetModal', height: 320, Component: Actions},
  {name: 'RangeSlider', Component: () => <Slider />},
  {name: 'RangeSlider, disabled', Component: () => <Slider disabled />},
];
