/*
 * Plays the changes of a user, updates from the site and failed saves in order, and checks which
 * fields a save would send afterwards. Each case starts from `OLD` without edits. A field that is
 * absent from the expected result has no edit, so it follows the site.
 */
import {withChange, withEdits, type Edits} from './edits';

type Fields = {text: string; people?: (string | number)[]; place: {country: string; province: string}};
type Step = ['user' | 'site', Partial<Fields>] | ['a save fails'];

const OLD: Fields = {text: 'old', people: ['ann', 'bob'], place: {country: 'DE', province: 'Hessen'}};

/** Returns the fields that a save sends after the user's changes, new data from the site, and failed saves. */
const sentAfter = (steps: Step[]) => {
  let stored = OLD;
  let edits: Edits<Fields> = {};
  // An edit keeps the count from when it began. If the count is higher at a later change, a save
  // has ended in between, and a value that is changed back is still sent.
  let writes = 0;
  for (const [who, fields = {}] of steps) {
    // The change is compared with what is stored at this step, so the order of the steps matters.
    if (who === 'user') edits = withChange(edits, fields, stored, writes);
    else if (who === 'site') stored = {...stored, ...fields};
    else writes++;
  }
  // `withEdits` returns all fields, so those without an edit are dropped here. A field that was
  // changed back keeps its key in `edits` with the value undefined, so the edit itself is tested,
  // not the key.
  return Object.fromEntries(Object.entries(withEdits(stored, edits)).filter(([name]) => edits[name as keyof Fields]));
};

// For example, the user turns ann and bob into bob and cara, which is kept as cara added and ann
// taken. When the site then returns ann and dan, ann is left out and cara is appended: dan, cara.
// Bob is missing because the user never added him and the site no longer has him.
test.each<[string, Step[], Partial<Fields>]>([
  ['changed fields', [['user', {text: ''}]], {text: ''}],
  [
    'no field that was changed back',
    [
      ['user', {text: 'oldx', people: ['ann', 'bob', 'cara']}],
      ['site', {text: 'theirs'}],
      ['user', {text: 'old', people: ['ann', 'bob']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
    ],
    {},
  ],
  [
    'a field that was changed back after a failed save, which may have reached the site',
    [['user', {text: 'new'}], ['a save fails'], ['user', {text: 'old'}]],
    {text: 'old'},
  ],
  [
    'a list with all of several changes',
    [
      ['user', {people: ['bob']}],
      ['user', {people: ['bob', 'cara']}],
      ['user', {people: ['bob', 'cara', 'dan']}],
    ],
    {people: ['bob', 'cara', 'dan']},
  ],
  [
    'a list that includes what colleagues have added and removed',
    [
      ['user', {people: ['bob', 'cara']}],
      ['site', {people: ['ann', 'dan']}],
    ],
    {people: ['dan', 'cara']},
  ],
  [
    'a list without an entry that was added, and removed again after a failed save',
    [
      ['user', {people: ['ann', 'bob', 'cara']}],
      ['a save fails'],
      ['user', {people: ['ann', 'bob']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
    ],
    {people: ['ann', 'bob']},
  ],
  [
    'a list with an entry that was removed, and added again after a failed save',
    [['user', {people: ['bob']}], ['a save fails'], ['user', {people: ['bob', 'ann']}], ['site', {people: ['bob']}]],
    {people: ['bob', 'ann']},
  ],
  [
    'a list without an entry that a colleague has added, too, and the user has removed again',
    [
      ['user', {people: ['ann', 'bob', 'cara']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
      ['user', {people: ['ann', 'bob']}],
    ],
    {people: ['ann', 'bob']},
  ],
  [
    'additions to a list that the site returns as undefined or with numbers',
    [
      ['site', {people: undefined}],
      ['user', {people: ['7', '8']}],
      ['site', {people: [7]}],
    ],
    {people: [7, '8']},
  ],
  [
    'a country and its province together',
    [
      ['user', {place: {country: 'DE', province: 'Bayern'}}],
      ['site', {place: {country: 'CH', province: 'Uri'}}],
    ],
    {place: {country: 'DE', province: 'Bayern'}},
  ],
])('a form sends %s', (_, steps, sent) => expect(sentAfter(steps)).toEqual(sent));
