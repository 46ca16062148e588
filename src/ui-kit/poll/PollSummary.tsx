import {useEffect, useRef, useState, type Ref} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import type {Id} from '#/core/utils/values';
import {keyboard} from '#/platform/keyboard';
import {Button} from '#/ui-kit/buttons/Button';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {FormField} from '#/ui-kit/form/FormField';
import {optionsWithNone} from '#/ui-kit/form/TypesPickerField';
import {useRevealField, type MeasuredScrollView} from '#/ui-kit/form/useRevealField';
import {SelectField} from '#/ui-kit/inputs/SelectField';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {Text} from '#/ui-kit/Text';

import {getLabelOfSelectedOption} from './answers';
import {answerText, questionText} from './answerText';
import {QuestionMessages} from './QuestionMessages';
import {QuestionTitle} from './QuestionTitle';
import type {PollAnswers, PollQuestion, SurveyResultStatus} from './types';

/** The interviewer's additions to the answers. */
export type Remarks = {note: string; resultValue: Id};

type PollSummaryProps = {
  /** Lets the page move the focus here, for screen readers. */
  ref?: Ref<View>;
  poll: PollQuestion[];
  answers: PollAnswers;
  errors: Record<string, string[]>;
  /** Whether the poll is read-only. */
  completed?: boolean;
  /** The reason why the site refused the answers. */
  submitError?: string;
  onChangePress: (number: number) => void;
  onSubmitPress: () => void;
  /** Only for interviews. */
  interview?: {
    remarks: Remarks;
    onRemarksChange: (remarks: Remarks) => void;
    resultStatuses: SurveyResultStatus[];
    /** The result status of a finished interview. */
    result: string;
  };
};

/** A list of all answers of a poll, to change and submit them, or to read them later. */
export const PollSummary = ({ref, ...props}: PollSummaryProps) => {
  const {poll, answers, errors, completed, submitError = '', onChangePress, onSubmitPress, interview} = props;
  const page = useRef<MeasuredScrollView>(null);
  const {revealField, followProps} = useRevealField(page);
  // The message is at the top of the page, which may have been scrolled down.
  useEffect(() => {
    if (submitError) page.current?.scrollTo({y: 0});
  }, [submitError]);
  // The answers can't be submitted until all errors are corrected, and the first one may be out of view.
  const firstError = poll.findIndex(({field_id}) => errors[field_id]);
  const shownError = useRef(-1);
  const scrollToError = (y: number) => {
    if (shownError.current !== firstError) page.current?.scrollTo({y});
    shownError.current = firstError;
  };

  return (
    <View ref={ref} role="group" aria-label={t('petitions.summary.summary')} style={styles.fill}>
      <ScrollView
        ref={page}
        {...followProps}
        onLayout={() => revealField()}
        onContentSizeChange={() => revealField()}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        testID="PollSummary"
      >
        {!!submitError && (
          <View style={styles.refusal}>
            <ErrorLine message={submitError} />
          </View>
        )}
        {interview && (completed ? <FinishedInterview {...interview} /> : <InterviewRemarks {...interview} />)}
        <ListSectionHeader title={t('petitions.summary.answers')} />
        {poll.map((question, i) => (
          <View
            key={question.field_id}
            onLayout={({nativeEvent}) => i === firstError && scrollToError(nativeEvent.layout.y)}
          >
            <View style={styles.row}>
              <View style={styles.texts}>
                <QuestionTitle number={i + 1} question={question} style={styles.title} />
                <Text style={styles.answer}>{answerText(question, answers[question.field_id])}</Text>
              </View>
              {!completed && (
                <Button
                  title={t('petitions.summary.change')}
                  titleStyle={styles.link}
                  onPress={() => onChangePress(i + 1)}
                  style={styles.change}
                  accessibilityLabel={`${t('petitions.summary.change')} ${i + 1}`}
                  testID={`PollSummary.change.${i + 1}`}
                />
              )}
            </View>
            <QuestionMessages field={questionText(question)} messages={errors[question.field_id]} />
            <ListItemSeparator style={styles.line} />
          </View>
        ))}
      </ScrollView>
      {!completed && (
        <>
          <ListItemSeparator kind="long" />
          <Button
            primary
            title={t('petitions.summary.submit')}
            disabled={Object.keys(errors).length > 0}
            onPress={() => {
              keyboard.dismiss();
              onSubmitPress();
            }}
            style={styles.submit}
            testID="PollSummary.submit"
          />
        </>
      )}
    </View>
  );
};

type InterviewProps = NonNullable<PollSummaryProps['interview']>;

const InterviewRemarks = ({remarks, onRemarksChange, resultStatuses}: InterviewProps) => (
  <View style={styles.remarks}>
    <FormField
      multiline
      autoCapitalize="sentences"
      autoCorrect
      returnKeyType="default"
      label={t('surveys.surveyDetails.notePlaceholder')}
      value={remarks.note}
      onChangeText={(note) => onRemarksChange({...remarks, note})}
      testID="PollSummary.note"
    />
    {/* Android's picker has no visible label. */}
    {DeviceMetrics.isAndroid && <FieldTitle>{t('surveys.surveyDetails.surveyResultStatusLabel')}</FieldTitle>}
    <SelectField
      fieldLabel={t('surveys.surveyDetails.surveyResultStatusLabel')}
      fieldValue={getLabelOfSelectedOption(resultStatuses, remarks.resultValue)}
      selectedValue={remarks.resultValue}
      renderOptions={optionsWithNone(t('customFields.customeFieldsForm.select.emptyType'), resultStatuses)}
      onValueChange={(value) => onRemarksChange({...remarks, resultValue: String(value)})}
      testID="PollSummary.result"
    />
  </View>
);

const LONG_NOTE = 200;

const FinishedInterview = ({remarks: {note}, result}: InterviewProps) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = note.length > LONG_NOTE;
  return (
    <>
      {!!note && (
        <>
          <ListSectionHeader title={t('petitions.summary.notes')} />
          <View style={styles.note}>
            <Text numberOfLines={isLong && !isExpanded ? 4 : undefined} style={styles.noteText}>
              {note}
            </Text>
          </View>
          {isLong && (
            <Button
              title={t(isExpanded ? 'events.venueScreen.showLess' : 'events.venueScreen.showMore')}
              titleStyle={styles.link}
              onPress={() => setIsExpanded(!isExpanded)}
            />
          )}
        </>
      )}
      {!!result && (
        <>
          <ListSpacer />
          <TwoColumnsRow title={t('surveys.surveyDetails.surveyResultStatusLabel')} text={result} />
        </>
      )}
    </>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  fill: {flex: 1},
  refusal: {paddingHorizontal: 16, paddingBottom: 12},
  row: {flexDirection: 'row', alignItems: 'flex-start', paddingLeft: 16},
  texts: {flex: 1, gap: 4, paddingTop: 14, paddingRight: 16},
  title: {color: colors.textFieldLabel},
  change: {paddingHorizontal: 16},
  link: {fontSize: 15, color: colors.link},
  answer: {fontSize: 16, lineHeight: 21, color: colors.primaryText},
  line: {marginTop: 12},
  submit: {margin: 16},
  remarks: {paddingHorizontal: 16, paddingBottom: 16},
  note: {padding: 16},
  noteText: {fontSize: 15, lineHeight: 20, color: colors.primaryText},
});
