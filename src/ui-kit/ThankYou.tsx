import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {CheckedImage} from '#/icons/pictures/CheckedImage';
import {Text} from '#/ui-kit/Text';
import {TextLink} from '#/ui-kit/TextLink';

type ThankYouProps = {
  title: string;
  info: string;
  /** What the way back is called. */
  back: string;
  onPressBack: () => void;
  testID?: string;
};

/** Fills a page once somebody has paid, signed or renewed something. */
export const ThankYou = ({title, info, back, onPressBack, testID}: ThankYouProps) => (
  <View style={styles.page} testID={testID} accessibilityLiveRegion="polite">
    <View style={styles.top}>
      <CheckedImage width={64} height={64} />
    </View>
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    <Text style={styles.info}>{info}</Text>
    <View style={styles.bottom}>
      <TextLink title={back} onPress={onPressBack} titleStyle={styles.back} testID={testID && `${testID}.back`} />
    </View>
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', backgroundColor: colors.background},
  top: {flex: 5, justifyContent: 'flex-end', paddingBottom: 30},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 26, color: colors.title},
  info: {
    marginTop: 12,
    marginBottom: 16,
    marginHorizontal: 37,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 18,
    color: colors.subtitle,
  },
  bottom: {flex: 5},
  back: {fontSize: 14},
});
