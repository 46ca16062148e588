import {StyleSheet, type StyleProp, type TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {isSet} from '#/core/utils/values';
import {Text} from '#/ui-kit/Text';

import {questionText} from './answerText';
import type {PollQuestion} from './types';

type QuestionTitleProps = {number: number; question: PollQuestion; style?: StyleProp<TextStyle>};

/** A question as it is read, with a star where an answer is wanted. */
export const QuestionTitle = ({number, question, style}: QuestionTitleProps) => (
  <Text style={[styles.title, style]} accessibilityRole="header">
    {`${number}. ${questionText(question)} `}
    {isSet(question.is_required) && <Text style={styles.star}>*</Text>}
  </Text>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  title: {fontFamily: fonts.semiBold, fontSize: 15, lineHeight: 20, color: colors.primaryText},
  star: {color: colors.error},
});
