import {useEffect, useRef, type Ref} from 'react';
import {ScrollView, StyleSheet, View, type Text as PlatformText} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {useRevealField, type MeasuredScrollView} from '#/ui-kit/form/useRevealField';
import {Text} from '#/ui-kit/Text';

import {questionText} from './answerText';
import {QuestionControl} from './QuestionControl';
import {QuestionMessages} from './QuestionMessages';
import {isTextKind} from './questions';
import {QuestionTitle} from './QuestionTitle';
import type {PollAnswer, PollQuestion} from './types';

type PollQuestionViewProps = {
  titleRef: Ref<PlatformText>;
  question: PollQuestion;
  number: number;
  count: number;
  answer: PollAnswer;
  onChange: (answer: PollAnswer) => void;
  /** Errors of the answer. The user can't leave the question until the answer is changed. */
  messages?: string[];
  onPreviousPress: () => void;
  onNextPress: () => void;
  /** Whether to leave more space for the question. */
  keyboardIsShown?: boolean;
};

/** A single question of a poll, on its own page. */
export const PollQuestionView = (props: PollQuestionViewProps) => {
  const {titleRef, question, number, count, answer, onChange, messages} = props;
  const {onPreviousPress, onNextPress, keyboardIsShown} = props;
  const isRefused = Boolean(messages);
  const page = useRef<MeasuredScrollView>(null);
  const {revealField, followProps} = useRevealField(page);
  useEffect(() => page.current?.scrollTo({y: 0, animated: false}), [question.field_id]);
  // Above the keyboard, a long question fills the page. Its errors are at the end, below all choices.
  const scrollToAnswer = () => (isRefused ? page.current?.scrollToEnd() : revealField());

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <View style={[styles.done, {width: `${(number / count) * 100}%`}]} />
      </View>
      <ScrollView
        ref={page}
        {...followProps}
        onLayout={scrollToAnswer}
        onContentSizeChange={scrollToAnswer}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.question}
      >
        <Text style={styles.number}>{`Question ${number}/${count}`}</Text>
        <QuestionTitle ref={titleRef} number={number} question={question} style={styles.title} />
        <QuestionControl
          // If the next question is answered as text, too, the field stays mounted, and the keyboard open.
          key={isTextKind(question.html_type) ? 'text' : question.field_id}
          question={question}
          answer={answer}
          onChange={onChange}
          hasError={isRefused}
        />
        <QuestionMessages field={questionText(question)} messages={messages} />
      </ScrollView>
      <View style={[styles.buttons, keyboardIsShown && styles.tight]}>
        {number > 1 && (
          <BorderButton
            title={t('petitions.petition.previous')}
            disabled={isRefused}
            onPress={onPreviousPress}
            style={styles.button}
            testID="Poll.previous"
          />
        )}
        <Button
          primary
          title={t('petitions.petition.next')}
          disabled={isRefused}
          onPress={onNextPress}
          style={styles.button}
          testID="Poll.next"
        />
      </View>
    </View>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  page: {flex: 1},
  bar: {height: 10, backgroundColor: colors.sectionBackground},
  done: {height: 10, backgroundColor: colors.primaryButtonBackground},
  number: {paddingHorizontal: 16, paddingTop: 8, fontSize: 14, color: colors.textFieldLabel},
  question: {paddingBottom: 16},
  title: {paddingHorizontal: 16, paddingVertical: 12, fontSize: 18, lineHeight: 24},
  buttons: {flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16},
  tight: {paddingBottom: 8},
  button: {flex: 1, minHeight: 48},
});
