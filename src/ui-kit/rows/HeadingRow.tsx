import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';
import {toCapitals} from '#/ui-kit/toCapitals';
import {Touchable} from '#/ui-kit/Touchable';

type HeadingRowProps = {
  title: string;
  /** Text of the link, which opens the other entries, such as former ones. */
  link: string;
  onPress: () => void;
  testID?: string;
};

/** A heading for the entries below, with a link to the other ones. */
export const HeadingRow = ({title, link, onPress, testID}: HeadingRowProps) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Touchable onPress={onPress} accessibilityLabel={link} testID={testID} style={styles.link}>
      <Text style={styles.linkTitle}>{toCapitals(link)}</Text>
    </Touchable>
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.sectionBorder,
  },
  title: {flex: 1, paddingLeft: 16, fontFamily: fonts.semiBold, fontSize: 15, color: colors.primaryText},
  link: {minHeight: 48, justifyContent: 'center', paddingHorizontal: 16},
  linkTitle: {fontSize: 13, color: colors.link},
});
