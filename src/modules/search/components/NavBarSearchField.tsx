import {useEffect, useEffectEvent, useRef} from 'react';
import {Keyboard, TextInput, View} from 'react-native';

import {t} from '#/core/i18n/t';

import {pillStyles, SearchPill} from './SearchPill';

type NavBarSearchFieldProps = {onChangeText?: (text: string) => void};

/** The search modal's title: the field that its user types in. */
export const NavBarSearchField = ({onChangeText}: NavBarSearchFieldProps) => {
  const text = useRef('');
  const tellWhatWasTyped = useEffectEvent(() => {
    if (text.current) onChangeText?.(text.current);
  });
  // The field stands, and can be typed in, before the code of the modal below it has come.
  const isHeard = Boolean(onChangeText);
  useEffect(() => tellWhatWasTyped(), [isHeard]);

  return (
    <View style={pillStyles.row}>
      <SearchPill>
        <TextInput
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          placeholder={t('search.findContact')}
          placeholderTextColor="rgba(255,255,255,0.8)"
          accessibilityLabel={t('search.findContact')}
          selectionColor="#ffffff"
          underlineColorAndroid="transparent"
          onChangeText={(typed) => {
            text.current = typed;
            onChangeText?.(typed);
          }}
          onSubmitEditing={() => Keyboard.dismiss()}
          testID="NavBarSearchField"
          style={[pillStyles.text, pillStyles.input]}
        />
      </SearchPill>
    </View>
  );
};
