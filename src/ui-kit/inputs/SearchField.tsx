import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';

import {TextInput} from './TextInput';

type SearchFieldProps = {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  testID?: string;
};

/** A search field without a border, for the top of a list or a bar. */
export const SearchField = ({placeholder, ...props}: SearchFieldProps) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <Icons.Search dark />
    </View>
    <TextInput
      {...props}
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={colors.secondaryText}
      autoCorrect={false}
      noBorder
      style={styles.field}
      inputStyle={styles.input}
    />
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {height: 48, flexDirection: 'row', alignItems: 'center'},
  icon: {marginLeft: 14, marginRight: 8},
  field: {flex: 1, marginRight: 8},
  // `TextInput` leaves space for a label, which a search field doesn't have.
  input: {fontFamily: fonts.family, fontSize: 14, color: colors.primaryText, paddingBottom: 0, paddingTop: 0},
});
