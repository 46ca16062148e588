import {useRef} from 'react';
import {StyleSheet, View, type Text as PlatformText} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {CheckedImage} from '#/icons/pictures/CheckedImage';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {useFocusInside} from '#/ui-kit/accessibility/useFocusInside';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Text} from '#/ui-kit/Text';

type ThanksPageProps = {
  title?: string;
  /** Shown below the title. */
  text?: string;
  /** Says what may have gone differently than the user expects. */
  warning?: string;
  /** Title of the link that leads back. */
  linkTitle: string;
  onLinkPress: () => void;
  testID?: string;
};

/** Replaces a form or payment page once the site has accepted it. Its title gets the focus, for screen readers. */
export const ThanksPage = ({title, text, warning, linkTitle, onLinkPress, testID}: ThanksPageProps) => {
  const heading = useRef<PlatformText>(null);
  useFocusInside(heading);
  return (
    <View style={styles.page} testID={testID}>
      <View style={styles.picture}>
        <CheckedImage width={64} height={64} />
      </View>
      {title ? (
        <Text ref={heading} style={styles.title} accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {warning ? <AnnouncedText style={styles.warning}>{warning}</AnnouncedText> : null}
      <View style={styles.link}>
        <TextLink title={linkTitle} titleStyle={styles.linkTitle} onPress={onLinkPress} />
      </View>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', paddingHorizontal: 37, gap: 12, backgroundColor: colors.background},
  // The texts begin a little above the middle, however many there are.
  picture: {height: '42%', justifyContent: 'flex-end', paddingBottom: 18},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 26, color: colors.title},
  text: {textAlign: 'center', fontSize: 13, lineHeight: 19, color: colors.disabledText},
  warning: {textAlign: 'center', fontSize: 14, lineHeight: 20, color: colors.error},
  link: {marginTop: 12},
  linkTitle: {textAlign: 'center', fontSize: 14},
});
