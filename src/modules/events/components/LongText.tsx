import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Text} from '#/ui-kit/Text';

type LongTextProps = {
  text: string;
  /** How many lines of a long text are shown at first. */
  lines: number;
  /** Texts with up to this many characters are shown in full. */
  shortLength: number;
  testID?: string;
};

/** A description. If it is long, it is shortened until the user expands it. */
export const LongText = ({text, lines, shortLength, testID}: LongTextProps) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const isShortened = !isExpanded && text.length > shortLength;
  return (
    <View style={styles.area}>
      <Text numberOfLines={isShortened ? lines : undefined} style={styles.text} testID={testID}>
        {text}
      </Text>
      {isShortened ? (
        <View style={styles.more}>
          <TextLink title={t('events.venueScreen.showMore')} onPress={() => setIsExpanded(true)} />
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
