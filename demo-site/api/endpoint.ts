/*
 * Answers the REST requests of users and the form requests of visitors without an account. Both
 * paths parse the request object, check who may ask, and meet in `run`, which picks either an
 * extension entity or a table action. They do their work inside `answer`, so any step can refuse
 * by throwing an `ApiFailure`.
 */
import {json, type SiteReply, type SiteRequest} from '../http/exchange';
import {lookUp} from '../lookUp';
import type {Account} from '../site/accounts';
import {registerUser} from '../site/registration';
import {visitorPermissions} from '../site/settings';
import type {Site} from '../site/site';
import {READ_ACTIONS, runAction} from './actions';
import {ApiFailure, UNKNOWN_API_KEY} from './errors';
import {EXTENSION_ENTITIES} from './extension';
import type {Output, Params} from './read';

/** Entities for users without access to the CRM, who may still ask about the site and their own permissions. */
const OPEN_TO_ALL_USERS = new Set(['FernhopSystem', 'FernhopPermission', 'Setting', 'OptionValue']);

/** The CRM's REST endpoint: entity, action and request object, with the user's key and the site's. */
export function answerRest(site: Site, request: SiteRequest): SiteReply {
  return answer(() => {
    const {entity = '', action = ''} = request.query;
    // The keys are checked first, so a request with a wrong key learns nothing about entities or
    // methods.
    const user = authenticate(site, request);
    if (!OPEN_TO_ALL_USERS.has(entity) && !user.role.grants('access.accessQuillery')) {
      throw new ApiFailure('You do not have permission to access the CRM.', 'unauthorized');
    }
    if (!isRead(action) && request.method !== 'POST') {
      throw new ApiFailure('Requests that change data must be sent by POST.', 'method_not_allowed');
    }
    // The request object may come in the address or in the form; the address wins if both have
    // one.
    const params = parseParams(request.query.json ?? request.form.json);
    return run(site, user, entity, action, params, request);
  });
}

function authenticate(site: Site, {query}: SiteRequest): Account {
  // Without a code, the body has a message but no `error_code`.
  if (query.key !== site.key) throw new ApiFailure('ERROR: The site key is missing or wrong');
  // A missing key isn't looked up, since `undefined` would match an account whose key is unset.
  const user = query.api_key ? site.accounts.find(({apiKey}) => apiKey === query.api_key) : undefined;
  if (!user) throw new ApiFailure(UNKNOWN_API_KEY);
  return user;
}

/** The extension's own read actions have names such as `get_structure`. */
const isRead = (action: string) => READ_ACTIONS.has(action.toLowerCase()) || action.startsWith('get_');

/** Entities that visitors without an account may read, and the permission that each needs. */
const PUBLIC_ENTITIES: Record<string, string> = {
  Event: 'view_public_event',
  OptionValue: 'view_public_event',
  ParticipantStatusType: 'view_public_event',
  Participant: 'view_public_participant',
  FernhopGetPriceSetByEvent: 'view_public_event',
  FernhopAgendaConfig: 'view_agenda',
  FernhopEventSession: 'view_agenda',
  FernhopSpeaker: 'view_agenda',
  FernhopVenue: 'view_agenda',
  FernhopPublicParticipant: 'register_for_public_event',
  FernhopParticipantPaymentLink: 'register_for_public_event',
  ContributionPage: 'view_public_donation',
  FernhopSurvey: 'view_petition',
};

/** Actions by which visitors may write, and the permission that each needs. */
const PUBLIC_WRITES: Record<string, string> = {
  'FernhopPublicParticipant create': 'register_for_public_event',
  'FernhopSurvey sign': 'sign_petition',
};

export function answerPublic(site: Site, request: SiteRequest): SiteReply {
  return answer(() => {
    const {entityName = '', actionName = '', entityData} = request.form;
    const params = parseParams(entityData);
    // Answered before the lookup below, as registration has no entry in either table and would be
    // refused there.
    if (entityName === 'FernhopCmsRegistration' && actionName === 'create') return registerUser(site, params);
    // Reading is allowed per entity, writing per entity and action, such as `FernhopSurvey sign`.
    const permission = isRead(actionName)
      ? lookUp(PUBLIC_ENTITIES, entityName)
      : lookUp(PUBLIC_WRITES, `${entityName} ${actionName}`);
    if (!permission || visitorPermissions(site)[permission] !== '1') {
      throw new ApiFailure('This site does not offer that to visitors.', 'unauthorized');
    }
    // Stands in for an account and has only the two fields given here; the cast hides that the
    // rest are undefined. The role grants `event.view.all`, for example, but not `event.edit.all`
    // or `event.view.my`.
    const visitor = {role: {grants: (name: string) => name.endsWith('.view.all')}, contactId: ''} as Account;
    return run(
      site,
      visitor,
      entityName,
      actionName,
      entityName === 'Event' ? {...params, is_public: '1'} : params,
      request,
    );
  });
}

function run(site: Site, user: Account, entity: string, action: string, params: Params, request: SiteRequest): Output {
  // An extension entity takes precedence over a table of the same name. Both get the action in
  // lower case.
  const special = lookUp(EXTENSION_ENTITIES, entity);
  const name = action.toLowerCase();
  return special
    ? special({site, user, params, action: name, request})
    : runAction(site.viewOf(user), entity, name, params);
}

function parseParams(text: string | undefined): Params {
  // No request object is the same as an empty one.
  if (!text) return {};
  try {
    const params: unknown = JSON.parse(text);
    // Texts such as `null`, `5` and `[]` are valid JSON but no request objects, so they fall
    // through to the failure below.
    if (typeof params === 'object' && params !== null && !Array.isArray(params)) return params as Params;
  } catch {
    // Reported below, like any other text that isn't an object.
  }
  throw new ApiFailure('The request object is not valid JSON.', 'invalid_json');
}

/**
 * Takes a function rather than a result, so that failures are thrown inside the `try`. An
 * `ApiFailure` becomes an ordinary reply; other errors are passed on.
 */
function answer(work: () => Output): SiteReply {
  try {
    return json(work());
  } catch (error) {
    if (error instanceof ApiFailure) return json(error.body);
    throw error;
  }
}
