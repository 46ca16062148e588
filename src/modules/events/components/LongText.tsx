import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Text} from '#/ui-kit/Text';

type LongTextProps = {
  text: string;
  /** How many lines are shown at first. */
  lines: number;
  /** Texts with more characters can be expanded. */
  shortLength: number;
  testID?: string;
};

/** A description that is shortened until the user expands it. */
export const LongText = ({text, lines, shortLength, testID}: LongTextProps) => {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.area}>
      <Text numberOfLines={isExpanded ? undefined : lines} style={styles.text} testID={testID}>
        {text}
      </Text>
      {!isExpanded && text.length > shortLength ? (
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
