import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import {ChoiceRow, choiceTitle, type ChoiceRowProps} from './ChoiceRow';

type RadioButtonRowProps<Id> = ChoiceRowProps<Id> & {title?: string};

/** A row with a radio button. */
export const RadioButtonRow = <Id,>({title, ...choice}: RadioButtonRowProps<Id>) => (
  <ChoiceRow role="radio" {...choice} style={choice.checked ? styles.checked : null}>
    <Text style={[choiceTitle, styles.title]}>{title}</Text>
    <View style={styles.mark}>{choice.checked ? <Icons.RadioButton disabled={choice.disabled} /> : null}</View>
  </ChoiceRow>
);

const styles = StyleSheet.create({
  checked: {backgroundColor: AppConfig.colors.radioButtonCheckedBackground},
  title: {flex: 1, marginRight: 10},
  mark: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center'},
});
