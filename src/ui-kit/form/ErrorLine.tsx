import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';

/** The error message of a form. Screen readers announce it as soon as it appears. */
export const ErrorLine = ({message, testID}: {message: string; testID?: string}) =>
  message ? (
    <AnnouncedText style={styles.line} testID={testID}>
      {message}
    </AnnouncedText>
  ) : null;

const styles = StyleSheet.create({
  line: {marginTop: 12, textAlign: 'center', fontSize: 16, lineHeight: 20, color: AppConfig.colors.error},
});
