import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

/** What went wrong with a form. Screen readers say it as soon as it stands there. */
export const ErrorLine = ({message, testID}: {message: string; testID?: string}) =>
  message ? (
    <Text style={styles.line} role="alert" accessibilityLiveRegion="polite" testID={testID}>
      {message}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  line: {marginTop: 12, textAlign: 'center', fontSize: 16, lineHeight: 20, color: AppConfig.colors.error},
});
