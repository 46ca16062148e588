import {withChange, withEdits, type Edits} from './edits';

type Fields = {text: string; people?: (string | number)[]; place: {country: string; province: string}};
type Step = ['user' | 'site', Partial<Fields>] | ['a save fails'];

const OLD: Fields = {text: 'old', people: ['ann', 'bob'], place: {country: 'DE', province: 'Hessen'}};

/** Returns the fields that a save sends after the user's changes, new data from the site, and failed saves. */
const sentAfter = (steps: Step[]) => {
  let told = OLD;
  let edits: Edits<Fields> = {};
  let writes = 0;
  for (const [who, fields = {}] of steps) {
    if (who === 'user') edits = withChange(edits, fields, told, writes);
    else if (who === 'site') told = {...told, ...fields};
    else writes++;
  }
  return Object.fromEntries(Object.entries(withEdits(told, edits)).filter(([name]) => edits[name as keyof Fields]));
};

test.each<[string, Step[], Partial<Fields>]>([
  ['what was changed', [['user', {text: ''}]], {text: ''}],
  [
    'nothing that was put back',
    [
      ['user', {text: 'oldx', people: ['ann', 'bob', 'cara']}],
      ['site', {text: 'theirs'}],
      ['user', {text: 'old', people: ['ann', 'bob']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
    ],
    {},
  ],
  [
    'what was put back after a save that may have reached the site',
    [['user', {text: 'new'}], ['a save fails'], ['user', {text: 'old'}]],
    {text: 'old'},
  ],
  [
    'a list with all that was changed in it, one after the other',
    [
      ['user', {people: ['bob']}],
      ['user', {people: ['bob', 'cara']}],
      ['user', {people: ['bob', 'cara', 'dan']}],
    ],
    {people: ['bob', 'cara', 'dan']},
  ],
  [
    'a list with those whom colleagues have added, and without those whom they have taken away',
    [
      ['user', {people: ['bob', 'cara']}],
      ['site', {people: ['ann', 'dan']}],
    ],
    {people: ['dan', 'cara']},
  ],
  [
    'nobody who was added, saved in vain and taken away again',
    [
      ['user', {people: ['ann', 'bob', 'cara']}],
      ['a save fails'],
      ['user', {people: ['ann', 'bob']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
    ],
    {people: ['ann', 'bob']},
  ],
  [
    'everybody who was taken away, saved in vain and added again',
    [['user', {people: ['bob']}], ['a save fails'], ['user', {people: ['bob', 'ann']}], ['site', {people: ['bob']}]],
    {people: ['bob', 'ann']},
  ],
  [
    'nobody whom a colleague has added as well, and the user has taken away again',
    [
      ['user', {people: ['ann', 'bob', 'cara']}],
      ['site', {people: ['ann', 'bob', 'cara']}],
      ['user', {people: ['ann', 'bob']}],
    ],
    {people: ['ann', 'bob']},
  ],
  [
    'a list that the site told as nothing, or with numbers for texts',
    [
      ['site', {people: undefined}],
      ['user', {people: ['7', '8']}],
      ['site', {people: [7]}],
    ],
    {people: [7, '8']},
  ],
  [
    'both of what only makes sense together',
    [
      ['user', {place: {country: 'DE', province: 'Bayern'}}],
      ['site', {place: {country: 'CH', province: 'Uri'}}],
    ],
    {place: {country: 'DE', province: 'Bayern'}},
  ],
])('a form sends %s', (_, steps, sent) => expect(sentAfter(steps)).toEqual(sent));
