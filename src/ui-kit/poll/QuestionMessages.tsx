import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

/** What is wrong with an answer, a line for each. */
export const QuestionMessages = ({messages = []}: {messages?: string[]}) =>
  messages.map((message) => (
    <Text key={message} role="alert" accessibilityLiveRegion="polite" style={styles.message}>
      {message}
    </Text>
  ));

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  message: {marginTop: 4, paddingHorizontal: 16, fontFamily: fonts.semiBold, fontSize: 12, color: colors.error},
});
