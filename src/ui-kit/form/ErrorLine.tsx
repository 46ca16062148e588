import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {SaidText} from '#/ui-kit/SaidText';

/** The error message of a form. Screen readers announce it as soon as it appears. */
export const ErrorLine = ({message, testID}: {message: string; testID?: string}) =>
  message ? (
    <SaidText style={styles.line} testID={testID}>
      {message}
    </SaidText>
  ) : null;

const styles = StyleSheet.create({
  line: {marginTop: 12, textAlign: 'center', fontSize: 16, lineHeight: 20, color: AppConfig.colors.error},
});
