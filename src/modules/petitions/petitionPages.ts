import type {Action} from 'redux';

import {call, put} from '#/core/store/effects';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {on, onWrite, type Steps} from '#/core/store/moduleSaga';
import type {Id} from '#/core/utils/values';
import type {SurveyStructure} from '#/modules/surveys/types';
import {areAnswered, createSigning, isSignedAlready} from '#/ui-kit/poll/createSigning';
import {questionsIn} from '#/ui-kit/poll/questions';
import type {PollQuestion, PollSubmission} from '#/ui-kit/poll/types';

/**
 * Users and visitors share the pages on which a petition is read and signed, but not the requests and state behind
 * them. So `petitions` and `publicPetitions` both have these actions, with different prefixes, and this part of a
 * worker.
 */
export const petitionPageActions = {
  /** Fetches the questions. */
  fetchPetition: (payload: {petitionId: Id}) => ({payload, requestKey: `readPetition-${payload.petitionId}`}),
  /** Fetches the questions with their answers. */
  fetchPetitionSignedData: (payload: {petitionId: Id; contactId?: Id}) => ({
    payload,
    requestKey: `readSignedPetition-${payload.petitionId}-${payload.contactId ?? ''}`,
  }),
  /** `readBy` is the key of the request that has fetched the questions. */
  fetchPetitionSuccess: (data: PollQuestion[], readBy: string) => ({data, readBy}),
  /** Fetches the fields for personal data that the petition asks for. */
  fetchCheckProfile: (payload: {petitionId: Id}) => ({
    payload,
    requestKey: `readPetitionProfile-${payload.petitionId}`,
  }),
  fetchCheckProfileSuccess: (data: PollQuestion[], readBy: string) => ({data, readBy}),
  submitPetition: (payload: PollSubmission) => ({payload, requestKey: `signPetition-${payload.survey_id}`}),
  submitPetitionSuccess: (data: PollSubmission) => ({data}),
};

/** The part of both slices that belongs to these pages. */
export type PetitionPagesState = {
  /** Questions of the petition that was opened last, with the answers if it was a signed one. */
  petition: PollQuestion[];
  petitionReadBy: string;
  /** The fields for personal data that a petition asks for. */
  checkProfile: PollQuestion[];
  checkProfileReadBy: string;
};

export const NO_PETITION: PetitionPagesState = {
  petition: [],
  petitionReadBy: '',
  checkProfile: [],
  checkProfileReadBy: '',
};

type Table = typeof petitionPageActions;
type PageActions = {
  [Name in keyof Table]: {type: string; (...args: Parameters<Table[Name]>): Action & ReturnType<Table[Name]>};
};

/** The slot of both requests for questions: they fill the same field, so a newer one cancels an older one. */
export const opening = () => 'opening';

type Site = {
  readStructure: (petitionId: Id) => Promise<SurveyStructure | undefined>;
  submit: (submission: PollSubmission) => Promise<unknown>;
  /** Fetches the contact's answers. Not possible for visitors. */
  readAnswers?: (petitionId: Id, contactId: Id) => Promise<PollQuestion[]>;
  /** Runs after a signature. */
  onSigned?: Steps;
  /** Returns the action to dispatch if the contact has signed before. */
  onSignedBefore?: (submission: PollSubmission) => Action;
};

export const watchPetitionPages = (Actions: PageActions, site: Site) => {
  const {readStructure, submit, readAnswers, onSigned, onSignedBefore} = site;
  const sign = createSigning(submit, async ({survey_id, contact_id, values}) =>
    areAnswered((await readAnswers?.(survey_id, contact_id ?? '')) ?? [], values),
  );
  const readQuestions = async (petitionId: Id) =>
    questionsIn((await readStructure(petitionId))?.profiles?.activity_profile?.fields);
  const readPersonalData = async (petitionId: Id) =>
    questionsIn((await readStructure(petitionId))?.profiles?.contact_profile?.fields);
  return [
    on(
      Actions.fetchPetition,
      fetchAndStore(
        ({payload}) => readQuestions(payload.petitionId),
        (data, {requestKey}) => Actions.fetchPetitionSuccess(data, requestKey),
      ),
      opening,
    ),
    on(
      Actions.fetchCheckProfile,
      fetchAndStore(
        ({payload}) => readPersonalData(payload.petitionId),
        (data, {requestKey}) => Actions.fetchCheckProfileSuccess(data, requestKey),
      ),
    ),
    onWrite(Actions.submitPetition, function* ({payload}) {
      try {
        yield* call(() => sign(payload));
      } catch (error) {
        if (isSignedAlready(error) && onSignedBefore) yield* put(onSignedBefore(payload));
        throw error;
      }
      yield* put(Actions.submitPetitionSuccess(payload));
      if (onSigned) yield* onSigned();
    }),
  ];
};
