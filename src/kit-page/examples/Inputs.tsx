/*
 * Shows the text inputs empty, filled, failed, disabled and with several lines, followed by the
 * search field and the toolbar. Two helpers keep the list short: one adds padding around an input,
 * the other gives the toolbar a text to edit.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {InputToolbar} from '#/ui-kit/inputs/InputToolbar';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {TextField} from '#/ui-kit/inputs/TextField';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Hands all props on unchanged, so an example can set whatever the input itself accepts.
 */
const Field = (props: TextInputProps) => (
  <View style={{padding: 16}}>
    <TextInput {...props} />
  </View>
);

/**
 * The text lives here and returns to the toolbar on each change; its button clears it. Without
 * isBusy the indicator's prop is undefined, which leaves the toolbar to its default.
 */
const Toolbar = ({isBusy}: {isBusy?: boolean}) => {
  const [text, setText] = useState('');
  return (
    <InputToolbar
      text={text}
      placeholder={samples.ukrainian}
      icon="search"
      buttonVisible
      activityIndicatorVisible={isBusy}
      onChangeText={setText}
      onButtonPress={() => setText('')}
    />
  );
};

/**
 * The error may be a message or just true, which marks the field as failed without saying why.
 */
export const examples: Example[] = [
  {name: 'TextInput', Component: () => <Field label="Vorname" testID="kit.input" />},
  {name: 'TextInput, filled', Component: () => <Field label={samples.ukrainian} value={samples.ukrainianName} />},
  {name: 'TextInput, long label', Component: () => <Field label={samples.longText} />},
  {name: 'TextInput, failed', Component: () => <Field label="E-Mail" value="ada@" error="Ungültige Adresse" />},
  {name: 'TextInput, failed and empty', Component: () => <Field label="E-Mail" error />},
  {name: 'TextInput, disabled', Component: () => <Field label="Kennung" value="4711" editable={false} />},
  {name: 'TextInput without a line', Component: () => <Field label="Notiz" value={samples.ukrainian} noBorder />},
  {name: 'TextInput, password', Component: () => <Field label="Passwort" value="geheim" secureTextEntry />},
  {name: 'TextInput, several lines, empty', Component: () => <Field label="Beschreibung" multiline />},
  {
    name: 'TextInput, several lines',
    Component: () => <Field label="Beschreibung" multiline value={samples.longText} />,
  },
  {
    name: 'SearchField',
    // Has neither a value nor a handler, so the field must cope without both.
    Component: () => <SearchField placeholder={samples.ukrainian} />,
  },
  {
    name: 'SearchField, filled',
    // The handler stores nothing, so the value passed in stays the same whatever is typed.
    Component: () => <SearchField placeholder="Suchen" value={samples.longText} onChangeText={nothing} />,
  },
  {name: 'InputToolbar', Component: () => <Toolbar />},
  {name: 'InputToolbar, sending', Component: () => <Toolbar isBusy />},
  {name: 'TextField', Component: () => <TextField defaultValue={samples.ukrainian} accessibilityLabel="Feld" />},
];
