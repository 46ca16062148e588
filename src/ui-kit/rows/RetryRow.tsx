import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type RetryRowProps = {onPress: () => void; testID?: string};

/** A row of a list that reports a failed request and repeats it when pressed. */
export const RetryRow = ({onPress, testID}: RetryRowProps) => (
  <Touchable onPress={onPress} testID={testID} accessibilityRole="button" style={styles.row}>
    <Text style={styles.failure}>{t('emptyStates.errorTitle')}</Text>
    <Text style={styles.title}>{t('emptyStates.retry')}</Text>
  </Touchable>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {minHeight: 56, alignItems: 'center', justifyContent: 'center', paddingVertical: 12},
  failure: {fontSize: 14, color: colors.subtitle},
  title: {marginTop: 4, fontSize: 16, fontFamily: fonts.semiBold, color: colors.main},
});
