import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Icons} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';

type ClockTextProps = {text: string; style?: StyleProp<ViewStyle>; testID?: string};

/** A clock icon and an already formatted date or period, for rows of a list. */
export const ClockText = ({text, style, testID}: ClockTextProps) => (
  <View style={[styles.line, style]}>
    <Icons.Clock />
    <Text style={styles.text} testID={testID}>
      {text}
    </Text>
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {flexShrink: 1, fontSize: fonts.listItemDate, color: colors.listItemDate},
});
