/*
 * Adds petitions and surveys to the demo site, along with the activity types they need. The types
 * are stored first, then each campaign becomes a survey row that points to its type by option
 * value. Questions are kept in the row as JSON text, and so are the answers of users to a campaign
 * that is over.
 */
import {optionsOf} from '../db/options';
import type {Tables} from '../db/tables';
import type {Making} from './context';
import type {Person} from './people';
import {EVERY_KIND, LIBRARY, NAME_AND_EMAIL, PERSONAL_DATA, type Question} from './questions';

/** Types of activity that belong to campaigns. All but the first are surveys. */
const TYPES = ['Petition', 'Survey', 'Canvass', 'PhoneBank'];

/**
 * Describes one survey row before its type is looked up and its questions are turned into text.
 */
interface Campaign {
  /**
   * TypeScript sees this as any string, so a misspelt type compiles. It has to equal a name in
   * TYPES, or the survey is stored without an activity type.
   */
  type: (typeof TYPES)[number];
  title: string;
  questions: Question[];
  personalData: Question[];
  isOver?: boolean;
  instructions?: string;
  shortInstructions?: string;
  /** How many contacts an interviewer may reserve at once, and in total. */
  limits?: [string, string];
}

/**
 * Between them the entries cover campaigns with and without questions, limits and instructions,
 * and one that is over.
 */
const CAMPAIGNS: Campaign[] = [
  {
    type: 'Petition',
    title: 'Keep the library open on Saturdays',
    questions: LIBRARY,
    personalData: NAME_AND_EMAIL,
  },
  {type: 'Petition', title: 'A bus in the evening', questions: EVERY_KIND, personalData: PERSONAL_DATA},
  {type: 'Petition', title: 'Trees for the market square', questions: [], personalData: NAME_AND_EMAIL},
  {type: 'Petition', title: 'Mend the footbridge', questions: LIBRARY, personalData: NAME_AND_EMAIL, isOver: true},
  {
    type: 'Survey',
    title: 'How Riverbend gets about',
    questions: EVERY_KIND,
    personalData: PERSONAL_DATA,
    limits: ['5', '12'],
    shortInstructions:
      'Say who you are and that you come from Riverbend Neighbours. Read each question out as it stands.',
    instructions:
      '<p>Say who you are and that you come from <b>Riverbend Neighbours</b>.</p><p>Read each question out as it stands. ' +
      'Somebody who has no time may be asked again another day.</p>',
  },
  {type: 'Canvass', title: 'Warm homes', questions: LIBRARY, personalData: NAME_AND_EMAIL},
  {type: 'PhoneBank', title: 'Who comes to the summer fair?', questions: LIBRARY, personalData: NAME_AND_EMAIL},
  {type: 'Survey', title: 'Benches along the river', questions: [], personalData: NAME_AND_EMAIL},
];

const addTypes = (tables: Tables): void => {
  const group = tables.where('OptionGroup', 'name', 'activity_type')[0].id;
  // New values continue after the existing options: with 10 of them, the four types get '11' to
  // '14'. This needs the existing values to run from 1 without gaps, or a new one could repeat an
  // old one. The count is taken before the loop, as the loop adds options itself.
  const count = optionsOf(tables, group).length;
  // The place in TYPES sets the value, so reordering the list gives the types other ids.
  TYPES.forEach((name, i) => {
    const place = String(count + i + 1);
    const label = name === 'PhoneBank' ? 'Phone bank' : name;
    tables.add('OptionValue', {
      option_group_id: group,
      component_id: 'QuilCampaign',
      label,
      name,
      value: place,
      weight: place,
      is_active: '1',
    });
  });
};

/** Adds petitions and surveys. The users have signed the one petition that is over. */
export function addCampaigns({tables}: Making, users: Person[]): void {
  // Must come before the options are read in the next step, which otherwise wouldn't find the new
  // types.
  addTypes(tables);
  const types = optionsOf(tables, 'activity_type');
  for (const {type, title, questions, personalData, isOver, instructions, shortInstructions, limits} of CAMPAIGNS) {
    // Parts that a campaign leaves out are stored as undefined. Limits are a pair: '5' at once and
    // '12' in total for the one survey that has them.
    const survey = tables.add('Survey', {
      title,
      activity_type_id: types.find(({name}) => name === type)?.value,
      is_active: isOver ? '0' : '1',
      instructions,
      short_instructions: shortInstructions,
      default_number_of_contacts: limits?.[0],
      max_number_of_contacts: limits?.[1],
      // Columns can only contain text.
      questions: JSON.stringify(questions),
      personal_data: JSON.stringify(personalData),
    });
    // Open campaigns get no answers, so users can still take part in them.
    if (!isOver) continue;
    for (const {row} of users) {
      // Names come from the user's own contact; the two custom answers are the same for everybody.
      const values = {
        first_name: row.first_name,
        last_name: row.last_name,
        custom_101: '1',
        custom_102: 'The short way to school.',
      };
      tables.add('SurveyAnswers', {survey_id: survey.id, contact_id: row.id, values: JSON.stringify(values)});
    }
  }
}
