/*
 * Lists surveys, describes their questions, returns a contact's answers and accepts new ones. A
 * survey keeps its questions and its personal data fields as JSON text in two columns, which
 * questionsIn parses. A signature is one SurveyAnswers row with all values as JSON, so answersOf
 * finding a row is what makes a contact count as signed. Signing also copies personal data into
 * the contact. The lookups at the top are exported, because the respondents' entity builds on the
 * same rows.
 */
import type {Question} from '../../data/questions';
import {RESULTS} from '../../data/respondents';
import type {Row, Tables} from '../../db/tables';
import {contactOfVisitor} from '../../site/visitors';
import {listReply} from '../actions';
import {ApiFailure} from '../errors';
import {findRows, present, type Output, type Params} from '../read';
import {saveRow} from '../write';
import {answerRows, type Result} from './call';

/**
 * Throws for an unknown or missing id, so callers can use the row without checking it.
 */
export const surveyOf = ({tables}: {tables: Tables}, id: unknown): Row => {
  const survey = tables.find('Survey', String(id));
  if (!survey) throw new ApiFailure('The survey does not exist.', 'not_found');
  return survey;
};

/**
 * Undefined means that the contact has not signed this survey.
 */
export const answersOf = ({tables}: {tables: Tables}, surveyId: unknown, contactId: unknown): Row | undefined =>
  tables.where('SurveyAnswers', 'survey_id', String(surveyId)).find((row) => row.contact_id === String(contactId));

/**
 * The column must hold valid JSON; a missing one makes the parser throw.
 */
export const questionsIn = (column: unknown) => JSON.parse(String(column)) as Question[];

/** Keys a profile's fields by their names, in their order. */
const byKey = (questions: Question[]) => Object.fromEntries(questions.map((question) => [question.name, question]));

const getContactSurveys: Result = (call) => {
  const {site, user, params} = call;
  // contact_id and is_signed are applied to the answers further down, so they must not stay among
  // the survey's own filters.
  const {contact_id: contactId, is_signed: isSigned, title, limit: _limit, ...conditions} = params;
  // The search text can be any part of the title.
  const like = (title as {LIKE?: string} | undefined)?.LIKE;
  // "river" becomes "%river%". Without search text there is no title filter at all.
  const filters = {...conditions, ...(like && {title: {LIKE: `%${like}%`}})};
  const view = site.viewOf(user);
  const {rows} = findRows(view, 'Survey', {...filters, options: {limit: 0}});
  // Without is_signed all surveys stay; 1 keeps the signed ones and 0 the others. This runs after
  // the search, which is why the search has no limit.
  const asked = rows.filter(
    ({id}) => isSigned === undefined || Boolean(answersOf(site, id, contactId)) === (Number(isSigned) === 1),
  );
  return answerRows(
    asked.map((row) => present(view, 'Survey', row, 'id,title,activity_type_id,is_active')),
    {...params, limit: 0},
  );
};

const getStructure: Result = ({site, params}) => {
  // The two JSON columns are taken out of the row, so that they are sent only in parsed form under
  // profiles.
  const {questions, personal_data, ...survey} = surveyOf(site, params.id);
  const structure = {
    ...survey,
    profiles: {
      activity_profile: {fields: byKey(questionsIn(questions))},
      contact_profile: {fields: byKey(questionsIn(personal_data))},
    },
    result_set: RESULTS,
  };
  return listReply([structure], params);
};

const getSignedValues: Result = ({site, params}) => {
  const survey = surveyOf(site, params.survey_id);
  const signed = answersOf(site, params.survey_id, params.contact_id);
  // Not having signed is a normal case, answered with an empty list.
  if (!signed) return listReply([], params);
  const values = JSON.parse(String(signed.values)) as Output;
  // Starts from the survey's questions, not from the saved values, so an unanswered question is
  // still returned, with empty text.
  const answered = (column: unknown) =>
    byKey(questionsIn(column).map((question) => ({...question, value: values[question.name] ?? ''})));
  const {note, result} = signed;
  const activity_profile = answered(survey.questions);
  return listReply([{activity_profile, contact_profile: answered(survey.personal_data), note, result}], params);
};

/** The contact's columns that a profile can contain, under the same names. */
const CONTACT_COLUMNS = ['first_name', 'last_name', 'job_title', 'birth_date', 'gender_id'];

/**
 * The checks come first: required answers are tested before a visitor is matched to a contact, and
 * an earlier signature before personal data or answers are saved.
 */
const sign: Result = ({site, params}) => {
  const values = (params.values ?? {}) as Params;
  const survey = surveyOf(site, params.survey_id);
  const questions = questionsIn(survey.questions);
  // Missing, '' and an empty list all join to empty text and count as unanswered, while '0' is an
  // answer. Only the survey's questions are checked, not its personal data.
  const missing = questions.filter(
    ({is_required, name}) => is_required === '1' && [values[name] ?? ''].flat().join('') === '',
  );
  if (missing.length > 0) {
    throw new ApiFailure(`Please answer: ${missing.map(({title}) => title).join(', ')}`, 'mandatory_missing');
  }
  const contactId = params.contact_id
    ? String(params.contact_id)
    : contactOfVisitor(site, {...values, email: values['email-Primary']});
  // Keeps the rule of one answer row per contact and survey, on which answersOf relies when it
  // takes the first match.
  if (answersOf(site, survey.id, contactId)) {
    throw new ApiFailure('This contact has already signed.', 'survey_already_signed');
  }
  // Personal data is saved in the contact, including empty values.
  const changed = Object.fromEntries(
    CONTACT_COLUMNS.filter((name) => name in values).map((name) => [name, values[name]]),
  );
  // Uses the site's own view, not the user's. The id comes last, so no submitted value can replace
  // it.
  saveRow(site.ownView, 'Contact', {...changed, id: contactId});
  // The address is kept in the Email table, so it needs its own change, and only the primary row
  // is touched.
  const email = site.tables.where('Email', 'contact_id', contactId).find(({is_primary}) => is_primary === '1');
  if (email && 'email-Primary' in values) site.tables.change('Email', email, {email: String(values['email-Primary'])});

  const {note, result} = params as Record<string, string | undefined>;
  // The result is sent by name but stored as its label, such as "Undecided" for "undecided"; an
  // unknown name stores none.
  site.tables.add('SurveyAnswers', {
    survey_id: survey.id,
    contact_id: contactId,
    values: JSON.stringify(values),
    note,
    result: RESULTS.find(({name}) => name === result)?.label,
  });
  return {is_error: 0, count: 1, values: []};
};

const ACTIONS: Record<string, Result | undefined> = {
  get_contact_surveys: getContactSurveys,
  get_structure: getStructure,
  get_signed_values: getSignedValues,
  sign,
};

export const SURVEY_ENTITIES: Record<string, Result> = {
  FernhopSurvey: (call) => {
    const run = ACTIONS[call.action];
    if (!run) throw new ApiFailure(`API (FernhopSurvey, ${call.action}) does not exist.`, 'not-found');
    return run(call);
  },
};
