/*
 * Manages which contacts an interviewer has reserved for a survey and how far each one has come. A
 * SurveyRespondent row ties a contact to a survey and an interviewer; reserving adds it, releasing
 * removes it and gotv sets a flag on it. Whether somebody was interviewed is not stored there but
 * follows from the survey's saved answers. Both lists start from findContacts and then keep either
 * the contacts that have such a row or those that have none. Requests pass a permission check
 * before they read or change respondents.
 */
import type {Row, Tables} from '../../db/tables';
import {ApiFailure} from '../errors';
import {findRows, present, type Output, type Params} from '../read';
import {answerRows, type Call, type Result} from './call';
import {answersOf, questionsIn, surveyOf} from './surveys';

/**
 * Throws unless the user's role grants the permission, so callers need no result and must call it
 * first.
 */
const check = ({user}: Call, permission: string) => {
  if (!user.role.grants(`surveys.${permission}`)) {
    throw new ApiFailure('You do not have permission to access this campaign.', 'unauthorized');
  }
};

const respondentsOf = (tables: Tables, surveyId: unknown) =>
  tables.where('SurveyRespondent', 'survey_id', String(surveyId));

/** Returns a contact's data under the names of the profile's fields. */
const personalData = (survey: Row, contact: Output): Output =>
  Object.fromEntries(
    questionsIn(survey.personal_data).map(({name}) => [name, contact[name === 'email-Primary' ? 'email' : name] ?? '']),
  );

/**
 * Returns the contacts that match a form's filters; a part of a name or address is enough. Interviewers see everybody
 * whom their campaign asks, even if they may not see other contacts.
 */
const findContacts = (call: Call): Output[] => {
  const {display_name, contact_type, group, street_address, city} = call.params;
  // Turns "Elm" into a search for "%Elm%". Empty or missing text is returned as it is, so that the
  // next step drops the filter.
  const part = (text: unknown) => text && {LIKE: `%${String(text)}%`};
  const filters = {display_name, contact_type, group, street_address: part(street_address), city: part(city)};
  const wanted = Object.fromEntries(Object.entries(filters).filter(([, value]) => value));
  const {ownView: view} = call.site;
  // The limit of 0 lifts the default page of 25. Callers still remove rows by respondent, so a
  // page cut here would lose matches.
  const {rows} = findRows(view, 'Contact', {...wanted, options: {limit: 0, sort: 'sort_name'}});
  return rows.map((row) => present(view, 'Contact', row, ''));
};

/**
 * The fixed columns come last and win over a profile field of the same name.
 */
const rowOf = (survey: Row, contact: Output): Output => {
  const {contact_id, display_name, image_URL, contact_type, street_address, city} = contact;
  return {
    ...personalData(survey, contact),
    ...{contact_id, display_name, image_URL, contact_type, street_address, city},
  };
};

const getRespondents: Result = (call) => {
  check(call, 'interview_campaign_contacts');
  const {site, params} = call;
  const survey = surveyOf(site, params.survey_id);
  const existing = new Map(respondentsOf(site.tables, survey.id).map((row) => [row.contact_id, row]));
  // Missing, empty and 0 all become '', which means every interviewer.
  const interviewer = Number(params.interviewer_id) ? String(params.interviewer_id) : '';
  // Accepts one status or a list; if nothing is left after the empty ones are dropped, no status
  // is filtered out.
  const statuses = [params.survey_status ?? []].flat().filter(Boolean);
  const rows = findContacts(call).flatMap((contact) => {
    const row = existing.get(String(contact.contact_id));
    if (!row || (interviewer && row.interviewer_id !== interviewer)) return [];
    const answers = answersOf(site, survey.id, row.contact_id);
    // The order matters: a contact with the flag counts as GOTV even if answers exist, and only
    // one with neither is still Reserved.
    const survey_status = row.is_gotv === '1' ? 'GOTV' : answers ? 'Interviewed' : 'Reserved';
    if (statuses.length && !statuses.includes(survey_status)) return [];
    return [{...rowOf(survey, contact), survey_status, result: answers?.result ?? ''}];
  });
  return answerRows(rows, params);
};

const getToReserve: Result = (call) => {
  check(call, 'reserve_campaign_contacts');
  const survey = surveyOf(call.site, call.params.survey_id);
  // Rows of all interviewers count, so a contact reserved by one is not offered to another.
  const taken = new Set(respondentsOf(call.site.tables, survey.id).map(({contact_id}) => contact_id));
  const free = findContacts(call).filter(({contact_id}) => !taken.has(String(contact_id)));
  return answerRows(
    free.map((contact) => rowOf(survey, contact)),
    call.params,
  );
};

/**
 * Splits "12,15," into "12" and "15"; the empty part after the last comma is dropped.
 */
const namedIn = ({contact_ids}: Params): string[] => String(contact_ids).split(',').filter(Boolean);

/**
 * One object shared by the actions that change something, so nobody may modify it. Its count stays
 * 1 however many contacts were named.
 */
const done = {is_error: 0, count: 1, values: []};

const reserve: Result = (call) => {
  check(call, 'reserve_campaign_contacts');
  const {site, params} = call;
  const survey = surveyOf(site, params.survey_id);
  const interviewer_id = String(params.interviewer_id);
  const own = respondentsOf(site.tables, survey.id).filter((row) => row.interviewer_id === interviewer_id);
  const ids = namedIn(params);
  const limit = Number(survey.max_number_of_contacts);
  // Contacts already interviewed still count towards the limit, and a limit of 0 means none. With
  // a limit of 12, nine rows and four new ids are refused, since 13 > 12. The check covers the
  // whole request before the first row is added, so a refusal adds nothing.
  if (limit && own.length + ids.length > limit) {
    throw new ApiFailure('This interviewer has too many contacts.', 'too_much_contacts_per_interviewer');
  }
  for (const contact_id of ids) {
    site.tables.add('SurveyRespondent', {survey_id: survey.id, contact_id, interviewer_id, is_gotv: '0'});
  }
  return done;
};

/**
 * Builds an action from a permission and a change to one row. Named contacts that are not
 * respondents of the survey are skipped silently.
 */
const changeEach =
  (permission: string, change: (tables: Tables, row: Row) => void): Result =>
  (call) => {
    check(call, permission);
    const {tables} = call.site;
    const ids = namedIn(call.params);
    // Loops over a copy, because a release removes rows from the table during the loop.
    for (const row of [...respondentsOf(tables, call.params.survey_id)]) {
      if (ids.includes(String(row.contact_id))) change(tables, row);
    }
    return done;
  };

/**
 * Releasing deletes the row, which makes the contact available to get_to_reserve again; gotv keeps
 * the row and only sets its flag.
 */
const ACTIONS: Record<string, Result | undefined> = {
  get: getRespondents,
  get_to_reserve: getToReserve,
  reserve,
  release: changeEach('release_campaign_contacts', (tables, {id}) => tables.remove('SurveyRespondent', id)),
  gotv: changeEach('gotv_campaign_contacts', (tables, row) => tables.change('SurveyRespondent', row, {is_gotv: '1'})),
};

/** Returns everybody who interviews people for the survey. */
const getInterviewers: Result = (call) => {
  check(call, 'administer_quil_campaign');
  const {tables} = call.site;
  // The set lists an interviewer once, however many contacts they have.
  const ids = new Set(respondentsOf(tables, call.params.survey_id).map(({interviewer_id}) => interviewer_id));
  const rows = [...ids].map((id): Output => ({id, display_name: tables.find('Contact', id)?.display_name}));
  return answerRows(rows, call.params);
};

export const RESPONDENT_ENTITIES: Record<string, Result> = {
  FernhopSurveyRespondent: (call) => {
    // An action that is not in the table above fails here, before any permission is checked.
    const run = ACTIONS[call.action];
    if (!run) throw new ApiFailure(`API (FernhopSurveyRespondent, ${call.action}) does not exist.`, 'not-found');
    return run(call);
  },
  FernhopSurveyInterviewer: getInterviewers,
};
