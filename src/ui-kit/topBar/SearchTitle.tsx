import {useState} from 'react';
import {StyleSheet, type View} from 'react-native';

import {useTitleFocus} from '#/ui-kit/accessibility/useTitleFocus';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {pillStyles, SearchPill, SearchPillField} from './SearchPill';

type SearchTitleProps = {placeholder: string; onChangeText: (text: string) => void};

/** A search field in place of a title. It is a button until pressed, so that the keyboard doesn't cover the list. */
export const SearchTitle = ({placeholder, onChangeText}: SearchTitleProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const [text, setText] = useState('');
  const button = useTitleFocus<View>();

  if (isOpen) {
    return (
      <SearchPillField
        placeholder={placeholder}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText(typed);
        }}
        onBlur={() => setIsOpen(text !== '')}
        testID="SearchTitle"
      />
    );
  }
  return (
    <Touchable
      ref={button}
      onPress={() => setIsOpen(true)}
      accessibilityLabel={placeholder}
      testID="SearchTitle"
      style={[pillStyles.row, styles.button]}
    >
      <SearchPill>
        <Text numberOfLines={1} style={pillStyles.text}>
          {placeholder}
        </Text>
      </SearchPill>
    </Touchable>
  );
};

const styles = StyleSheet.create({button: {flex: 1}});
