/** A field of a profile, as the site describes it: a survey's question, or personal data. */
export interface Question {
  /**
   * The number is kept as text, and the name usually repeats it: '201' goes with 'custom_201',
   * unless the question's settings bring a name of their own.
   */
  field_id: string;
  name: string;
  title: string;
  html_type: string;
  data_type: string;
  is_required: string;
  /**
   * Holds objects with id, value and label from choices, or bare values such as '1' and '0' from
   * yesOrNo.
   */
  options?: unknown[];
  [setting: string]: unknown;
}

type Settings = Partial<Question>;

/**
 * Values are positions from 1 in the joined list. With three labels and one gone, the gone one
 * comes last and gets '4' with is_active '0', so the values of the others stay put.
 */
const choices = (labels: string[], gone: string[] = []) =>
  [...labels, ...gone].map((label, i) => ({
    id: String(i + 1),
    value: String(i + 1),
    label,
    is_active: gone.includes(label) ? '0' : '1',
  }));

const required: Settings = {is_required: '1'};

/**
 * The settings are spread last, so they win over the three arguments: person passes 'Text', but
 * the birth date's own html_type replaces it with 'Select Date'.
 */
const ask = (title: string, html_type: string, data_type: string, settings: Settings = {}): Settings => ({
  title,
  html_type,
  data_type,
  ...settings,
});

/** Numbers the questions from `first` on. As on the site, numbers are unique across all profiles. */
const numbered = (first: number, questions: Settings[]): Question[] =>
  questions.map((question, i) => ({
    field_id: String(first + i),
    name: `custom_${first + i}`,
    title: '',
    html_type: '',
    data_type: 'String',
    is_required: '0',
    ...question,
  }));

/**
 * The answers are bare values without labels. Leaving out the settings is fine, as spreading
 * undefined adds nothing.
 */
const yesOrNo = (title: string, settings?: Settings) =>
  ask(title, 'Radio', 'Boolean', {options: ['1', '0'], ...settings});

/** A short list of questions. */
export const LIBRARY = numbered(101, [
  yesOrNo('Do you use the library on Saturdays?', required),
  ask('What would you miss most?', 'TextArea', 'Memo', {attributes: {maxlength: '200'}}),
]);

/** Questions of every type, each with the settings that it can have. */
export const EVERY_KIND = numbered(201, [
  ask('Which street do you live in?', 'Text', 'String', {...required, attributes: {maxlength: '40'}}),
  ask('How many people live in your home?', 'Text', 'Int', {default_value: '2'}),
  ask('How many kilometres is your way to work?', 'Text', 'Float'),
  ask('What do you pay for buses in a month?', 'Text', 'Money', {default_currency_symbol: '£'}),
  ask('How do you travel most?', 'Radio', 'String', {
    ...required,
    options: choices(['On foot', 'By bicycle', 'By bus', 'By car']),
  }),
  ask('Which stop is yours?', 'Select', 'String', {
    options: choices(['Market Square', 'Old Mill', 'Station'], ['Harbour (closed)']),
  }),
  ask('When do you need a bus?<br />Choose all that fit.', 'CheckBox', 'String', {
    options: choices(['Early morning', 'Daytime', 'Evening', 'At night']),
    default_value: ['3'],
  }),
  ask('What should every stop have?', 'Multi-Select', 'String', {
    ...required,
    options: choices(['A roof', 'A bench', 'A light', 'A timetable']),
  }),
  yesOrNo('Would you pay more for a bus every ten minutes?'),
  ask('When did you last take the bus?', 'Select Date', 'Date', {
    date_format: 'd M yy',
    start_date_years: '10',
    end_date_years: '0',
  }),
  ask('When could we call you?', 'Select Date', 'Timestamp', {
    date_format: 'd M yy',
    time_format: '2',
    start_date_years: '0',
    end_date_years: '1',
  }),
  ask('Is there a page where you wrote about it?', 'Link', 'Link'),
  ask('Anything else?', 'RichTextEditor', 'Memo'),
]);

/**
 * The name in the settings replaces the custom_ name that numbered makes, while field_id still
 * comes from the position: 'first_name' gets '1' and 'last_name' gets '2'.
 */
const person = (name: string, title: string, settings: Settings = {}): Settings =>
  ask(title, 'Text', 'String', {name, ...settings});

/**
 * The order matches the gender option group in reference.ts, so '2' means Male in both places.
 * Change them together.
 */
const GENDERS = ['Female', 'Male', 'Other'].map((label, i) => ({
  id: String(i + 1),
  value: String(i + 1),
  label,
  name: label,
  is_active: '1',
}));

/** The personal data that petitions and surveys ask for. The last one is a custom field. */
export const PERSONAL_DATA = numbered(1, [
  person('first_name', 'First Name', {...required, attributes: {maxlength: '64'}}),
  person('last_name', 'Last Name', {...required, attributes: {maxlength: '64'}}),
  person('email-Primary', 'Email', {...required, attributes: {maxlength: '254'}}),
  person('job_title', 'Job Title', {attributes: {maxlength: '255'}}),
  person('current_employer', 'Current Employer'),
  person('birth_date', 'Birth Date', {html_type: 'Select Date', data_type: 'Date', start_date_years: '1920'}),
  person('gender_id', 'Gender', {html_type: 'Select', options: GENDERS}),
  person('custom_7', 'Shoe size', {data_type: 'Int'}),
]);

/**
 * Takes the first three entries, so first name, last name and email have to stay at the top of
 * PERSONAL_DATA. The slice shares its objects with that list: a change to one shows in both.
 */
export const NAME_AND_EMAIL = PERSONAL_DATA.slice(0, 3);
