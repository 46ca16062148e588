import type {Action} from 'redux';
import {call, put} from 'typed-redux-saga/macro';

import {GlobalActionTypes} from '#/core/store/globalActions';
import {on, onWrite, type Steps} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';
import type {Id} from '#/core/utils/values';
import type {SurveyStructure} from '#/modules/surveys/types';
import {questionsIn} from '#/ui-kit/poll/answers';
import {areAnswered, createSigning} from '#/ui-kit/poll/createSigning';
import type {PollQuestion, PollSubmission} from '#/ui-kit/poll/types';

/**
 * The pages on which a petition is read and signed are the same for users and visitors; where they ask the site, and
 * what is remembered, differs. So both modules have these actions, each under its own name, and this part of a worker.
 */
export const petitionPageActions = {
  /** Reads the questions. */
  fetchPetition: (payload: {petitionId: Id}) => ({payload, requestKey: `readPetition-${payload.petitionId}`}),
  /** Reads the questions with what was answered. */
  fetchPetitionSignedData: (payload: {petitionId: Id; contactId?: Id}) => ({
    payload,
    requestKey: `readPetition-${payload.petitionId}`,
  }),
  fetchPetitionSuccess: (data: PollQuestion[]) => ({data}),
  /** Reads which personal data the petition asks for. */
  fetchCheckProfile: (payload: {petitionId: Id}) => ({
    payload,
    requestKey: `readPetitionProfile-${payload.petitionId}`,
  }),
  fetchCheckProfileSuccess: (data: PollQuestion[]) => ({data}),
  submitPetition: (payload: PollSubmission) => ({payload, requestKey: `signPetition-${payload.survey_id}`}),
  submitPetitionSuccess: (data: PollSubmission) => ({data}),
};

type Table = typeof petitionPageActions;
type PageActions = {
  [Name in keyof Table]: {type: string; (...args: Parameters<Table[Name]>): Action & ReturnType<Table[Name]>};
};

/** Both ways to open a petition fill the same place. */
export const opening = () => 'opening';

type Site = {
  readStructure: (petitionId: Id) => Promise<SurveyStructure | undefined>;
  submit: (submission: PollSubmission) => Promise<unknown>;
  /** What the contact has answered, where the site tells that. */
  readAnswers?: (petitionId: Id, contactId: Id) => Promise<PollQuestion[]>;
  /** What follows a signature. */
  onSigned?: Steps;
};

export const watchPetitionPages = (Actions: PageActions, {readStructure, submit, readAnswers, onSigned}: Site) => {
  const {sign, forget} = createSigning(submit, async ({survey_id, contact_id, values}) =>
    areAnswered((await readAnswers?.(survey_id, contact_id ?? '')) ?? [], values),
  );
  const readQuestions = async (petitionId: Id) =>
    questionsIn((await readStructure(petitionId))?.profiles?.activity_profile?.fields);
  const readPersonalData = async (petitionId: Id) =>
    questionsIn((await readStructure(petitionId))?.profiles?.contact_profile?.fields);
  return [
    on(GlobalActionTypes.RESET, function* () {
      yield* call(forget);
    }),
    on(
      Actions.fetchPetition,
      reading(({payload}) => readQuestions(payload.petitionId), Actions.fetchPetitionSuccess),
      opening,
    ),
    on(
      Actions.fetchCheckProfile,
      reading(({payload}) => readPersonalData(payload.petitionId), Actions.fetchCheckProfileSuccess),
    ),
    onWrite(Actions.submitPetition, function* ({payload}) {
      yield* call(() => sign(payload));
      yield* put(Actions.submitPetitionSuccess(payload));
      if (onSigned) yield* onSigned();
    }),
  ];
};
