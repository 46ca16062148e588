import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';
import {TextLink} from '#/ui-kit/TextLink';

type LongTextProps = {
  text: string;
  /** Shown at first. */
  lines: number;
  /** A text of more characters can be shown whole. */
  shortLength: number;
  testID?: string;
};

/** A description, of which the beginning shows until somebody wants all of it. */
export const LongText = ({text, lines, shortLength, testID}: LongTextProps) => {
  const [isWhole, setIsWhole] = useState(false);
  return (
    <View style={styles.area}>
      <Text numberOfLines={isWhole ? undefined : lines} style={styles.text} testID={testID}>
        {text}
      </Text>
      {!isWhole && text.length > shortLength ? (
        <View style={styles.more}>
          <TextLink title={t('events.venueScreen.showMore')} onPress={() => setIsWhole(true)} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  area: {paddingHorizontal: 16, paddingVertical: 12},
  text: {fontSize: 15, lineHeight: 20, color: AppConfig.colors.primaryText},
  more: {alignItems: 'center', marginTop: 4},
});
