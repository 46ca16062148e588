/*
 * Shows the rows for choosing: checkboxes, radio buttons and a selection between named values. The
 * first checkbox and the radio group keep their choice in state, while the others stay as given.
 */
import {useState} from 'react';

import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {ItemSelectionRow} from '#/ui-kit/inputs/ItemSelectionRow';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

export const examples: Example[] = [
  {
    name: 'CheckboxRow',
    Component: () => {
      const [checked, setChecked] = useState(true);
      return <CheckboxRow title={samples.ukrainian} checked={checked} onPress={() => setChecked(!checked)} />;
    },
  },
  {
    name: 'CheckboxRow, long and disabled',
    // The first two leave out checked, so they also show the row's default.
    Component: () => (
      <>
        <CheckboxRow title={samples.longWord} subtitle="12" onPress={nothing} />
        <CheckboxRow title={samples.longText} subtitle="12" onPress={nothing} />
        <CheckboxRow title="Gesperrt" checked disabled onPress={nothing} />
      </>
    ),
  },
  {
    name: 'RadioButtonRow',
    // The index serves as id, and the setter receives it on a press. Comparing it with the one
    // stored number keeps exactly one row checked. Titles are the keys, so they must differ.
    Component: () => {
      const [chosen, setChosen] = useState(0);
      return [samples.name, samples.ukrainianName, samples.longText].map((title, index) => (
        <RadioButtonRow key={title} id={index} title={title} checked={index === chosen} onPress={setChosen} />
      ));
    },
  },
  {name: 'RadioButtonRow, disabled', Component: () => <RadioButtonRow title="Gesperrt" checked disabled />},
  {
    name: 'ItemSelectionRow',
    // Values and labels are matched by position, so index 1 means "no" and its label common.no.
    Component: () => (
      <ItemSelectionRow
        componentId="kit"
        title="Wert"
        values={['yes', 'no']}
        i18nLabels={['common.yes', 'common.no']}
        selectedIndex={1}
        onItemSelected={nothing}
      />
    ),
  },
];
