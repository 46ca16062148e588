import {common} from './common';
import {activities} from './activities';
import {auth} from './auth';
import {calendar} from './calendar';
import {cases} from './cases';
import {comments} from './comments';
import {contacts} from './contacts';
import {contributions} from './contributions';
import {donations} from './donations';
import {customFields} from './customFields';
import {events} from './events';
import {global} from './global';
import {groups} from './groups';
import {memberships} from './memberships';
import {more} from './more';
import {news} from './news';
import {notes} from './notes';
import {pinCode} from './pinCode';
import {relationships} from './relationships';
import {search} from './search';
import {petitions} from './petitions';
import {surveys} from './surveys';
import {tags} from './tags';
import {ui} from './ui';

export const nl = {
  ...common,
  ...activities,
  ...auth,
  ...calendar,
  ...cases,
  ...comments,
  ...contacts,
  ...contributions,
  ...donations,
  ...customFields,
  ...events,
  ...global,
  ...groups,
  ...memberships,
  ...more,
  ...news,
  ...notes,
  ...pinCode,
  ...relationships,
  ...search,
  ...petitions,
  ...surveys,
  ...tags,
  ...ui,
};
