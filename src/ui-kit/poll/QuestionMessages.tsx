import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';

type QuestionMessagesProps = {
  messages?: string[];
  /** The question or field that the messages refer to. Screen readers announce it with each message. */
  field?: string;
};

/** The errors of an answer, one per line. */
export const QuestionMessages = ({messages = [], field}: QuestionMessagesProps) =>
  messages.map((message) => (
    <AnnouncedText key={message} aria-label={field && `${field}: ${message}`} style={styles.message}>
      {message}
    </AnnouncedText>
  ));

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  message: {marginTop: 4, paddingHorizontal: 16, fontFamily: fonts.semiBold, fontSize: 12, color: colors.error},
});
