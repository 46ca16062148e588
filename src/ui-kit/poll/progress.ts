import {withoutKey} from '#/core/utils/keyedBy';

import {getFilledDataFromProps, readAnswer} from './answers';
import type {PollAnswer, PollAnswers, PollQuestion} from './types';
import {findProblems} from './validateQuestionInput';

/** The user's progress in a poll. */
type PollProgress = {
  /** The current question, counted from 1. */
  number: number;
  answers: PollAnswers;
  /** Errors found when an answer was last checked, by `field_id`. */
  errors: Record<string, string[]>;
  /** The `field_id`s of the questions whose current answer has been accepted. */
  valid: string[];
  isSummary: boolean;
  /** Whether the question was opened from the summary, to change its answer. */
  isChanging: boolean;
  /** Whether the current answer was refused and hasn't been changed since. */
  isRefused: boolean;
};

export const startProgress = (poll: PollQuestion[], completed = false): PollProgress => ({
  number: 1,
  answers: getFilledDataFromProps(poll, completed),
  errors: {},
  valid: [],
  isSummary: completed,
  isChanging: false,
  isRefused: false,
});

/** Checks the answer to a question and stores the result. */
const checked = (progress: PollProgress, question: PollQuestion): PollProgress => {
  const {field_id} = question;
  const answers = {...progress.answers, [field_id]: progress.answers[field_id] ?? ''};
  const problems = findProblems([question], answers);
  const others = progress.valid.filter((id) => id !== field_id);
  return {
    ...progress,
    answers,
    errors: {...withoutKey(progress.errors, field_id), ...problems},
    valid: field_id in problems ? others : [...others, field_id],
  };
};

/** Stores a new answer. It is checked when the user leaves the question or, if opened from the summary, at once. */
export const withAnswer = (progress: PollProgress, question: PollQuestion, answer: PollAnswer): PollProgress => {
  const {field_id} = question;
  const next: PollProgress = {
    ...progress,
    answers: {...progress.answers, [field_id]: answer},
    errors: withoutKey(progress.errors, field_id),
    valid: progress.valid.filter((id) => id !== field_id),
    isRefused: false,
  };
  return progress.isChanging ? checked(next, question) : next;
};

/** Goes to a question. An empty answer without errors gets its default value again. */
export const goTo = (progress: PollProgress, poll: PollQuestion[], number: number): PollProgress => {
  const question = poll[number - 1];
  const {field_id, default_value} = question;
  const isPreset = !progress.answers[field_id] && default_value?.length && !progress.errors[field_id];
  return {
    ...progress,
    number,
    answers: isPreset ? {...progress.answers, [field_id]: readAnswer(question, default_value)} : progress.answers,
    isSummary: false,
    isRefused: false,
  };
};

export const goToSummary = (progress: PollProgress): PollProgress => ({
  ...progress,
  isSummary: true,
  isChanging: false,
  isRefused: false,
});

/** Goes to the next question, or to the summary after the last one. If the answer is refused, the question stays. */
export const goForward = (progress: PollProgress, poll: PollQuestion[]): PollProgress => {
  const question = poll[progress.number - 1];
  const next = checked(progress, question);
  if (next.errors[question.field_id]) return {...next, isRefused: true};
  return progress.number === poll.length ? goToSummary(next) : goTo(next, poll, progress.number + 1);
};

/** Goes to the previous question, even if the current answer has errors. */
export const goBack = (progress: PollProgress, poll: PollQuestion[]): PollProgress =>
  goTo(checked(progress, poll[progress.number - 1]), poll, progress.number - 1);

/** Checks all answers that haven't been accepted yet, including those to questions that were never shown. */
export const checkAll = (progress: PollProgress, poll: PollQuestion[]): PollProgress =>
  poll.filter(({field_id}) => !progress.valid.includes(field_id)).reduce(checked, progress);
