/*
 * Shows a radio button for each gender, and marks the one whose `name` equals `gender`. A press
 * passes that name to the parent, which keeps the choice.
 */
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';

import {FieldTitle} from './FieldTitle';
import {GenderOption, type Gender} from './GenderOption';

type GenderFieldProps = {
  /**
   * Names must be unique: they are the keys of the buttons, and two equal ones would both be
   * selected.
   */
  options: Gender[];
  /** Name of the chosen option. */
  gender?: string;
  onChange: (name: string) => void;
};

/** Radio buttons for the genders that the site offers. */
export const GenderField = ({options, gender, onChange}: GenderFieldProps) => (
  <>
    <FieldTitle>{t('contacts.userProfile.gender')}</FieldTitle>
    <View role="radiogroup" aria-label={t('contacts.userProfile.gender')} style={styles.options}>
      {options.map((item) => (
        <GenderOption key={item.name} item={item} selected={item.name === gender} onPress={onChange} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({options: {flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 12}});
