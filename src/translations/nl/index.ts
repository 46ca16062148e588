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
