import type {ReactNode} from 'react';
import {Keyboard, StyleSheet, TextInput, View, type TextInputProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';

/** What search looks like in a top bar, as a field and as a button. */
export const SearchPill = ({children}: {children: ReactNode}) => (
  <View style={pillStyles.pill}>
    <View style={pillStyles.shape} />
    <Icons.Search />
    {children}
  </View>
);

/** The field that is typed in, across the bar. */
export const SearchPillField = (props: TextInputProps & {placeholder: string}) => (
  <View style={pillStyles.row}>
    <SearchPill>
      <TextInput
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        placeholderTextColor="rgba(255,255,255,0.95)"
        accessibilityLabel={props.placeholder}
        selectionColor="#ffffff"
        underlineColorAndroid="transparent"
        onSubmitEditing={() => Keyboard.dismiss()}
        {...props}
        style={[pillStyles.text, styles.input]}
      />
    </SearchPill>
  </View>
);

const {colors, fonts} = AppConfig;

export const pillStyles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    height: DeviceMetrics.navigationBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: DeviceMetrics.isAndroid ? 4 : 0,
    backgroundColor: colors.main,
  },
  /** Higher than its shape, as a finger needs it. */
  pill: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  shape: {
    position: 'absolute',
    top: 7,
    bottom: 7,
    left: 0,
    right: 0,
    borderRadius: 15,
    // No lighter: white letters would fade on it.
    backgroundColor: 'rgba(255,255,255,0.1)',
    // In browsers it lies above the field.
    pointerEvents: 'none',
  },
  text: {flex: 1, marginLeft: 8, fontFamily: fonts.family, fontSize: 14, color: colors.whiteText},
});

const styles = StyleSheet.create({
  /** Browsers frame a field that has the focus, and give it a height of their own. */
  input: {height: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0},
});
