import {activities} from './activities';
import {auth} from './auth';
import {calendar} from './calendar';
import {cases} from './cases';
import {comments} from './comments';
import {common} from './common';
import {contacts} from './contacts';
import {contributions} from './contributions';
import {customFields} from './customFields';
import {donations} from './donations';
import {events} from './events';
import {global} from './global';
import {groups} from './groups';
import {memberships} from './memberships';
import {more} from './more';
import {news} from './news';
import {notes} from './notes';
import {petitions} from './petitions';
import {pinCode} from './pinCode';
import {relationships} from './relationships';
import {search} from './search';
import {surveys} from './surveys';
import {tags} from './tags';
import {ui} from './ui';

/** Functions, so that a feature's texts are only read when they are needed, and don't slow down the app's start. */
const features = {
  activities: () => activities,
  auth: () => auth,
  calendar: () => calendar,
  cases: () => cases,
  comments: () => comments,
  contacts: () => contacts,
  contributions: () => contributions,
  donations: () => donations,
  customFields: () => customFields,
  events: () => events,
  global: () => global,
  groups: () => groups,
  memberships: () => memberships,
  more: () => more,
  news: () => news,
  notes: () => notes,
  pinCode: () => pinCode,
  relationships: () => relationships,
  search: () => search,
  petitions: () => petitions,
  surveys: () => surveys,
  tags: () => tags,
  ui: () => ui,
};

type TextsOfFeature = ReturnType<(typeof features)[keyof typeof features]>;
type AllOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** All texts in English: the source of every translation, and the fallback where one is missing. */
export type English = typeof common & AllOf<TextsOfFeature>;

export const readAllEnglish = (): English =>
  Object.assign({}, common, ...Object.values(features).map((read) => read())) as English;

const isFeature = (name: string): name is keyof typeof features => Object.hasOwn(features, name);

/** Returns the English text for a key. The key's first part is the text's feature; the other texts are common. */
export const findEnglish = (key: string): unknown => {
  const [first] = key.split('.', 1);
  const texts: Record<string, unknown> = isFeature(first) ? features[first]() : common;
  return texts[key];
};
