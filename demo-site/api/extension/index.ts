/*
 * Merges the handlers of the extension's modules into one table, from which a handler can be
 * picked by entity name.
 */
import {AGENDA_ENTITIES} from './agenda';
import type {Result} from './call';
import {CASE_ENTITIES} from './cases';
import {COMMENT_ENTITIES} from './comments';
import {CUSTOM_FIELD_ENTITIES} from './customFields';
import {EVENT_ENTITIES} from './events';
import {GROUP_ENTITIES} from './groups';
import {MONEY_ENTITIES} from './money';
import {PARTICIPANT_ENTITIES} from './participants';
import {PICTURE_ENTITIES} from './pictures';
import {REGISTRATION_ENTITIES} from './registration';
import {RELATIONSHIP_ENTITIES} from './relationships';
import {RESPONDENT_ENTITIES} from './respondents';
import {SESSION_ENTITIES} from './sessions';
import {SURVEY_ENTITIES} from './surveys';
import {SYSTEM_ENTITIES} from './system';

/**
 * If two modules use the same entity name, the one spread later silently replaces the earlier one.
 * Names must therefore be unique across the modules, or the order here becomes meaningful. A new
 * module takes part only once it is spread here.
 */
export const EXTENSION_ENTITIES: Record<string, Result> = {
  ...SYSTEM_ENTITIES,
  ...PICTURE_ENTITIES,
  ...AGENDA_ENTITIES,
  ...GROUP_ENTITIES,
  ...RELATIONSHIP_ENTITIES,
  ...CUSTOM_FIELD_ENTITIES,
  ...EVENT_ENTITIES,
  ...PARTICIPANT_ENTITIES,
  ...CASE_ENTITIES,
  ...COMMENT_ENTITIES,
  ...REGISTRATION_ENTITIES,
  ...SESSION_ENTITIES,
  ...SURVEY_ENTITIES,
  ...RESPONDENT_ENTITIES,
  ...MONEY_ENTITIES,
};
