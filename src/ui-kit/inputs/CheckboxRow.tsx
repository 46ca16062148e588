import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

import {ChoiceRow, choiceTitle, type ChoiceRowProps} from './ChoiceRow';

type CheckboxRowProps<Id> = ChoiceRowProps<Id> & {
  title?: string;
  /** Shown at the right end. */
  subtitle?: string;
};

/** A row with a checkbox. */
export const CheckboxRow = <Id,>({title, subtitle, ...choice}: CheckboxRowProps<Id>) => (
  <ChoiceRow role="checkbox" {...choice}>
    <View style={[styles.box, choice.checked ? null : styles.emptyBox]}>
      {choice.checked ? <Icons.CheckIcon /> : null}
    </View>
    <View style={styles.texts}>
      <Text style={[choiceTitle, styles.title]}>{title}</Text>
      {subtitle ? (
        <Text numberOfLines={1} style={[choiceTitle, styles.subtitle]}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  </ChoiceRow>
);

const styles = StyleSheet.create({
  box: {width: 24, height: 24, marginRight: 16, alignItems: 'center', justifyContent: 'center', borderRadius: 12},
  emptyBox: {borderWidth: 1, borderColor: AppConfig.colors.border},
  texts: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flexShrink: 1, marginRight: 8},
  subtitle: {flexShrink: 0, maxWidth: '50%'},
});
