import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Button} from '#/ui-kit/buttons/Button';
import {Text} from '#/ui-kit/Text';

type DescRowProps = {
  /** Shown in full or, with `onPress`, up to seven lines. */
  summary?: string | null;
  /** Not shown here, but enough for the row to appear: `onPress` opens the full text. */
  description?: string | null;
  onPress?: () => void;
};

/** The beginning of a description, with a button that opens the full text. */
export const DescRow = ({summary, description, onPress}: DescRowProps) => {
  if (!summary && !description) return null;
  return (
    <View style={styles.row}>
      {summary ? (
        <Text numberOfLines={onPress && 7} style={styles.summary}>
          {summary}
        </Text>
      ) : null}
      {onPress ? (
        <Button title={t('seeMoreButton')} titleStyle={styles.moreTitle} style={styles.more} onPress={onPress} />
      ) : null}
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {paddingHorizontal: 16, paddingTop: 12},
  summary: {fontSize: 15, lineHeight: 20, color: colors.primaryText},
  more: {height: 48, alignSelf: 'flex-start', paddingHorizontal: 0},
  moreTitle: {fontSize: 15, color: colors.secondaryButtonColor},
});
