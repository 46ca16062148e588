/*
 * Wraps an image button as a transparent clear button. Its spoken name is the word for clearing
 * followed by the label, trimmed so that a missing label leaves no space at the end.
 */
import type {StyleProp, ViewStyle} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {ImageButton} from '#/ui-kit/ImageButton';

type ClearButtonProps = {
  /** What it empties, for screen readers. */
  label?: string;
  onPress?: () => void;
  /**
   * Goes to the button's wrapper, since the button's own style is taken up by the transparent
   * background.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Empties a date field. */
export const ClearButton = ({label = '', onPress, style, testID}: ClearButtonProps) => (
  <ImageButton
    source={Icons.CloseGray}
    onPress={onPress}
    accessibilityLabel={`${t('common.clear')} ${label}`.trim()}
    hitSlop={8}
    style={{backgroundColor: 'transparent'}}
    mainWrapperStyle={style}
    testID={testID}
  />
);
