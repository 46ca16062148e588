import type {Ref} from 'react';
import {StyleSheet, type StyleProp, type Text as PlatformText, type TextStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {isSet} from '#/core/utils/values';
import {Text} from '#/ui-kit/Text';

import {questionText} from './answerText';
import type {PollQuestion} from './types';

type QuestionTitleProps = {
  /** Lets the page move the focus here, for screen readers. */
  ref?: Ref<PlatformText>;
  number: number;
  question: PollQuestion;
  style?: StyleProp<TextStyle>;
};

/** A question's number and text, with a star if an answer is required. */
export const QuestionTitle = ({ref, number, question, style}: QuestionTitleProps) => (
  <Text ref={ref} style={[styles.title, style]} accessibilityRole="header">
    {`${number}. ${questionText(question)} `}
    {isSet(question.is_required) && <Text style={styles.star}>*</Text>}
  </Text>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  title: {fontFamily: fonts.semiBold, fontSize: 15, lineHeight: 20, color: colors.primaryText},
  star: {color: colors.error},
});
