import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useWindowSize} from '#/platform/device';
import {useTitleFocus} from '#/ui-kit/accessibility/useTitleFocus';
import {Text} from '#/ui-kit/Text';

type ScreenTitleProps = {
  /** Often a value from the site, which may be anything. Only text is shown. */
  title?: unknown;
  viewStyle?: StyleProp<ViewStyle>;
};

/** The title in a top bar, on up to two lines. It leaves space for the buttons at both sides. */
export const ScreenTitle = ({title, viewStyle}: ScreenTitleProps) => {
  const text = typeof title === 'string' ? title : '';
  const isLong = text.length > 20;
  const heading = useTitleFocus(text !== '');
  const maxWidth = useWindowSize().width * (DeviceMetrics.isIOS ? 0.65 : 0.7);
  return (
    <View style={[styles.box, {maxWidth}, viewStyle]}>
      <Text
        ref={heading}
        accessibilityRole="header"
        numberOfLines={2}
        ellipsizeMode="tail"
        style={[styles.title, isLong && styles.long]}
      >
        {text}
      </Text>
      {!isLong && <View style={styles.below} />}
    </View>
  );
};

const styles = StyleSheet.create({
  // As high as two lines. With these, the space below shrinks to nothing.
  box: {width: '100%', maxHeight: 40},
  title: {
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 20,
    color: AppConfig.colors.whiteText,
  },
  below: {height: DeviceMetrics.isIOS ? 4 : 0, flexShrink: 1},
  long: {fontSize: 16, lineHeight: 18},
});
