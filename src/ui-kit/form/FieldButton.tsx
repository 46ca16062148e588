import {StyleSheet} from 'react-native';

import {fieldTextStyle} from '#/ui-kit/inputs/TextInput';
import {Touchable, type TouchableProps} from '#/ui-kit/Touchable';

/** An icon button at the end of a field. It covers the field, which leaves space for it with `besideButton`. */
export const FieldButton = (props: Omit<TouchableProps, 'style'>) => <Touchable {...props} style={styles.button} />;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 48,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingBottom: 8,
  },
  text: {paddingRight: 44},
});

/** The `inputStyle` of a field with a `FieldButton`. */
export const besideButton = [fieldTextStyle, styles.text];
