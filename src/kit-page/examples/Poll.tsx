/*
 * Exports examples of a whole poll and of its single question fields, both fed from one list of
 * questions. That list is built once from short tuples, so a new kind of question shows up in the
 * full poll and among the fields. The poll gets its data as props, while the bare fields keep
 * their answers in local state.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {StandalonePage} from '#/testing/StandalonePage';
import {Poll, type PollProps} from '#/ui-kit/poll/Poll';
import {QuestionField} from '#/ui-kit/poll/QuestionField';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Ids are numbers and values are the same numbers as strings: the second option has id 1 and value
 * '1', which the check box question below names as its default.
 */
const options = ['On foot', samples.longWord, samples.ukrainian].map((label, i) => ({
  id: i,
  value: String(i),
  label,
  is_active: '1',
}));

const kinds: [html_type: string, title: string, more?: Partial<PollQuestion>][] = [
  ['Text', 'Which street do you live in?', {is_required: '1'}],
  ['Select', samples.longWord, {options}],
  ['Radio', 'How do you travel most?', {options, is_required: '1'}],
  ['Radio', samples.ukrainian, {data_type: 'Boolean', options: ['1', '0'], value: '0'}],
  ['CheckBox', 'When do you need a bus?<br />Choose all that fit.', {options, default_value: ['1']}],
  ['Select Date', 'When could we call you?', {time_format: '2'}],
];
/**
 * The index supplies the identity, so the third tuple becomes `field_id` '2' with the name 'q2'.
 * `more` is spread last and would win over these fields; where it is missing, the spread adds
 * nothing.
 */
const poll = kinds.map(([html_type, title, more], i): PollQuestion => ({
  field_id: String(i),
  name: `q${i}`,
  html_type,
  title,
  ...more,
}));

const Wizard = (props: Partial<PollProps>) => (
  <StandalonePage>
    <Poll componentId="kit" poll={poll} pollId="1" submitPoll={nothing} participantrName="Ada Lindqvist" {...props} />
  </StandalonePage>
);

const Fields = () => {
  // Answers are keyed by `field_id`, and a change copies the others before replacing its own. The
  // message of a required question depends on the question alone, so it remains after an answer is
  // given.
  const [answers, setAnswers] = useState<PollAnswers>({});
  return (
    <StandalonePage>
      {poll.map((question) => (
        <QuestionField
          key={question.field_id}
          question={question}
          answer={answers[question.field_id]}
          messages={question.is_required ? ['Please fill in the required fields'] : []}
          onChange={(answer) => setAnswers({...answers, [question.field_id]: answer})}
        />
      ))}
    </StandalonePage>
  );
};

const note = `${samples.ukrainian}. `.repeat(12);

export const examples: Example[] = [
  {name: 'Poll', height: 480, Component: () => <Wizard />},
  {name: 'Poll, an interview', height: 480, Component: () => <Wizard poll={poll.slice(2, 3)} isSurvey />},
  {
    name: 'Poll, completed',
    height: 560,
    Component: () => <Wizard completed isSurvey surveyNote={note} surveyResultStatus="Supports us" />,
  },
  {
    name: 'QuestionField',
    height: 1060,
    Component: () => (
      <View style={{flex: 1}}>
        <Fields />
      </View>
    ),
  },
];
