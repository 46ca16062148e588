import type {Action} from 'redux';
import {call, put} from '#/core/store/effects';

import {on, onWrite, type Steps} from '#/core/store/moduleSaga';
import {reading} from '#/core/store/reading';
import type {Id} from '#/core/utils/values';
import type {SurveyStructure} from '#/modules/surveys/types';
import {questionsIn} from '#/ui-kit/poll/answers';
import {areAnswered, createSigning, isSignedAlready} from '#/ui-kit/poll/createSigning';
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
    requestKey: `readSignedPetition-${payload.petitionId}-${payload.contactId ?? ''}`,
  }),
  /** `readBy` is the key of the request: whose questions they are. */
  fetchPetitionSuccess: (data: PollQuestion[], readBy: string) => ({data, readBy}),
  /** Reads which personal data the petition asks for. */
  fetchCheckProfile: (payload: {petitionId: Id}) => ({
    payload,
    requestKey: `readPetitionProfile-${payload.petitionId}`,
  }),
  fetchCheckProfileSuccess: (data: PollQuestion[], readBy: string) => ({data, readBy}),
  submitPetition: (payload: PollSubmission) => ({payload, requestKey: `signPetition-${payload.survey_id}`}),
  submitPetitionSuccess: (data: PollSubmission) => ({data}),
};

/** What both slices hold for these pages. */
export type PetitionPagesState = {
  /** Questions of the petition that was opened last, with the answers when it was a signed one. */
  petition: PollQuestion[];
  petitionReadBy: string;
  /** The personal data that it asks for. */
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

/** Both ways to open a petition fill the same place. */
export const opening = () => 'opening';

type Site = {
  readStructure: (petitionId: Id) => Promise<SurveyStructure | undefined>;
  submit: (submission: PollSubmission) => Promise<unknown>;
  /** What the contact has answered, where the site tells that. */
  readAnswers?: (petitionId: Id, contactId: Id) => Promise<PollQuestion[]>;
  /** What follows a signature. */
  onSigned?: Steps;
  /** What follows when the site had one of this contact before. */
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
      reading(
        ({payload}) => readQuestions(payload.petitionId),
        (data, {requestKey}) => Actions.fetchPetitionSuccess(data, requestKey),
      ),
      opening,
    ),
    on(
      Actions.fetchCheckProfile,
      reading(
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
