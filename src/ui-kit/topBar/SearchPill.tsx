import type {ReactNode} from 'react';
import {Keyboard, StyleSheet, TextInput, View, type TextInputProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';

/** The shape of the search in a top bar, for both the field and the button. */
export const SearchPill = ({children}: {children: ReactNode}) => (
  <View style={pillStyles.pill}>
    <View style={pillStyles.shape} />
    <Icons.Search />
    {children}
  </View>
);

/** The search field, as wide as the top bar. */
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
  /** Higher than the visible shape, to be easier to press. */
  pill: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  shape: {
    position: 'absolute',
    top: 7,
    bottom: 7,
    left: 0,
    right: 0,
    borderRadius: 15,
    // A lighter background would make the white text hard to read.
    backgroundColor: 'rgba(255,255,255,0.1)',
    // In browsers, the shape would otherwise cover the field.
    pointerEvents: 'none',
  },
  text: {flex: 1, marginLeft: 8, fontFamily: fonts.family, fontSize: 14, color: colors.whiteText},
});

const styles = StyleSheet.create({
  /** Removes the browser's outline and default height. */
  input: {height: '100%', padding: 0, outlineStyle: 'solid', outlineWidth: 0},
});
