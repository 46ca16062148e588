import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View, type Text} from 'react-native';

import {t} from '#/core/i18n/t';
import {leaveButton, useHardwareBack, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import type {Id} from '#/core/utils/values';
import {focus} from '#/platform/focus';
import {keyboard} from '#/platform/keyboard';
import {useAskToLeave} from '#/ui-kit/form/useAskToLeave';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {textButton} from '#/ui-kit/topBar/textButton';

import {prepareDataForSubmit} from './answers';
import {PollQuestionView} from './PollQuestionView';
import {PollSummary, type Remarks} from './PollSummary';
import {checkAll, goBack, goForward, goTo, goToSummary, startProgress, withAnswer} from './progress';
import {RespondentHeader} from './RespondentHeader';
import type {PollQuestion, PollSubmission, SurveyResultStatus} from './types';

export type PollProps = ScreenProps & {
  /** The questions that the app can ask, in their order. */
  poll: PollQuestion[];
  /** Id of the petition or survey. */
  pollId: Id;
  title?: string;
  /** Id of the contact who answers. Missing for a visitor. */
  contactId?: Id | null;
  /** Personal data to be sent with the answers, by field name. */
  profileData?: Record<string, unknown>;
  /** Names for the header, see `RespondentHeader`. */
  display_name?: string;
  participantrName?: string;
  /** Whether the poll was completed before and is read-only. */
  completed?: boolean;
  submitPoll: (submission: PollSubmission) => void;
  /** Whether the site has accepted the answers, so that the page can be closed without confirmation. */
  isSubmitted?: boolean;
  /** The reason why the site refused the answers. */
  submitError?: string;
  keyboardIsShown?: boolean;
  /** Whether this is an interview, which has a note and a result status as well. */
  isSurvey?: boolean;
  surveyNote?: string;
  surveyResultStatuses?: SurveyResultStatus[];
  surveyResultStatus?: string;
};

/** Asks one question after another, then shows a summary, in which the answers are submitted. */
export const Poll = (props: PollProps) => {
  const {poll, pollId, contactId, profileData, completed = false, submitPoll, submitError, isSurvey} = props;
  const {surveyNote = '', surveyResultStatuses: resultStatuses = [], surveyResultStatus: result = ''} = props;
  const [active, setProgress] = useState(() => startProgress(poll, completed));
  const [added, setRemarks] = useState<Remarks>({note: surveyNote, resultValue: ''});
  // A completed poll may be fetched again while it is shown, so its answers don't come from the state.
  const progress = completed ? startProgress(poll, completed) : active;
  const remarks = completed ? {...added, note: surveyNote} : added;
  const {number, answers, errors, isSummary} = progress;
  const question = poll[number - 1];

  const submit = () => {
    const checked = checkAll(progress, poll);
    setProgress(checked);
    if (Object.keys(checked.errors).length) return;
    const survey = isSurvey ? {...remarks, resultStatuses} : undefined;
    submitPoll(prepareDataForSubmit({poll, answers: checked.answers, pollId, contactId, profileData, survey}));
  };

  const focusedPart = useNewPartFocus(isSummary ? 'summary' : question.field_id);
  usePollBar(props, {...progress, onSummaryPress: () => setProgress(goToSummary)});

  return (
    <View style={styles.page}>
      <RespondentHeader {...props} hasError={Boolean(submitError)} />
      <ListItemSeparator kind="long" />
      {isSummary ? (
        <PollSummary
          ref={focusedPart}
          poll={poll}
          answers={answers}
          errors={errors}
          completed={completed}
          submitError={submitError}
          onChangePress={(chosen) => setProgress({...goTo(progress, poll, chosen), isChanging: true})}
          onSubmitPress={submit}
          interview={isSurvey ? {remarks, onRemarksChange: setRemarks, resultStatuses, result} : undefined}
        />
      ) : (
        <PollQuestionView
          titleRef={focusedPart}
          question={question}
          number={number}
          count={poll.length}
          answer={answers[question.field_id]}
          onChange={(answer) => setProgress((current) => withAnswer(current, question, answer))}
          messages={progress.isRefused ? errors[question.field_id] : undefined}
          onPreviousPress={() => setProgress(goBack(progress, poll))}
          onNextPress={() => setProgress(goForward(progress, poll))}
          keyboardIsShown={props.keyboardIsShown}
        />
      )}
    </View>
  );
};

/** Moves the focus to each next question's title or the summary, for screen readers, unless the user is typing. */
const useNewPartFocus = (shown: Id) => {
  const part = useRef<Text & View>(null);
  const focusedPart = useRef(shown);
  useEffect(() => {
    if (focusedPart.current !== shown && !keyboard.isInUse()) focus.moveInto(part.current);
    focusedPart.current = shown;
  }, [shown]);
  return part;
};

type PollBar = {isSummary: boolean; isChanging: boolean; onSummaryPress: () => void};

/** The buttons in the top bar: to the summary at the right, out of the poll at the left. */
const usePollBar = (props: PollProps, {isSummary, isChanging, onSummaryPress}: PollBar) => {
  const {componentId, completed, isSubmitted, title} = props;
  const leave = () => leavePage(props);
  const askToLeave = useAskToLeave(leave, 'surveys');
  const isUnsaved = !completed && !isSubmitted;
  const leaveSafely = isUnsaved ? askToLeave : leave;
  useUnsavedInput(isUnsaved);
  const summaryTitle = t(isChanging ? 'petitions.summary.save' : 'petitions.summary.summary');

  useTopBar(componentId, {
    title,
    // Between two text buttons, a centred title would have too little space.
    titleFills: true,
    leftButtons: [completed ? leaveButton(props) : textButton('cancel', t('common.cancel'), 'Poll.cancel')],
    rightButtons: isSummary ? [] : [textButton('summary', summaryTitle, 'Poll.summary')],
  });
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'summary') onSummaryPress();
    else if (buttonId === 'cancel') leaveSafely();
  });
  useHardwareBack(componentId, () => {
    leaveSafely();
    return true;
  });
};

const styles = StyleSheet.create({page: {flex: 1}});
