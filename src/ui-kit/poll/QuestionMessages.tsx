import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {SaidText} from '#/ui-kit/SaidText';

type QuestionMessagesProps = {
  messages?: string[];
  /** The question or field that they stand below. A screen reader says them without looking there. */
  field?: string;
};

/** What is wrong with an answer, a line for each. */
export const QuestionMessages = ({messages = [], field}: QuestionMessagesProps) =>
  messages.map((message) => (
    <SaidText key={message} aria-label={field && `${field}: ${message}`} style={styles.message}>
      {message}
    </SaidText>
  ));

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  message: {marginTop: 4, paddingHorizontal: 16, fontFamily: fonts.semiBold, fontSize: 12, color: colors.error},
});
