/*
 * Adds sample cases with the options, case types and roles they depend on. Each case draws a
 * story, then gets a relationship to its caseworker and one activity for each step of the story,
 * all tied to it by the case's id. Users get cases about their own work, and about a quarter of
 * the other people get one of the remaining types. A generator with a fixed seed makes the choices
 * repeatable.
 */
import type {Row} from '../db/tables';
import {timeAgo, timeOn, type Making} from './context';
import type {Person} from './people';
import {Random} from './random';
import {addOptions} from './reference';

/**
 * A template for a case; several cases can share one.
 */
interface Story {
  subject: string;
  details?: string;
  /** The subjects of its activities, in order. */
  steps: string[];
}

/**
 * The keys become the titles of the case types, and each type finds its stories again by that
 * title. 'Own staff' must stay last, because addCases takes the last type for the users' own
 * cases.
 */
const STORIES: Record<string, Story[]> = {
  'Housing support': [
    {
      subject: 'Damp flat: the landlord doesn’t answer',
      details:
        '<p>Mould in both bedrooms since the winter. The younger child has <b>asthma</b>.</p><p>Two letters to the landlord, no answer. The council can inspect the flat if the tenant asks for it.</p>',
      steps: ['First talk', 'Write to the landlord', 'Ask the council for an inspection', 'See whether it is repaired'],
    },
    {subject: 'New home after the fire', steps: ['First talk', 'Find a room for the next nights', 'Look at two flats']},
    {
      subject: 'Stairs are too much: move to the ground floor, or have a stair lift put in that the insurance pays for',
      steps: ['First talk', 'Ask the insurance', 'Visit at home'],
    },
  ],
  'Debt advice': [
    {
      subject: 'Electricity is to be cut off',
      details: '<p>Owes 412.50. The supplier takes instalments if somebody from us confirms them.</p>',
      steps: ['First talk', 'Ring the supplier', 'Agree on instalments', 'Check the first payment'],
    },
    {subject: 'Three loans and no plan', steps: ['First talk', 'Make a list of all debts', 'Write to the banks']},
  ],
  'Family support': [
    {subject: 'Somebody to look after the twins', steps: ['First talk', 'Meet the family', 'Follow up']},
    {subject: 'Help with the school’s letters', steps: ['First talk', 'Read them together']},
  ],
  'Own staff': [
    {subject: 'Back to work after a long illness', steps: ['First talk', 'Agree on shorter days', 'Follow up']},
    {subject: 'Training as a team leader', steps: ['First talk', 'Choose a course']},
    {subject: 'Half days until the child is at school', steps: ['First talk', 'Find somebody for the afternoons']},
    {subject: 'A desk that spares the back', steps: ['Measure the desk', 'Ask for two offers', 'Try it for a week']},
    {subject: 'Quarrel about the rota', steps: ['First talk', 'Talk with both', 'Follow up']},
    {subject: 'Three months in the sister house', steps: ['First talk', 'Ring the sister house']},
  ],
};

/**
 * Cases refer to these by number, and addCases treats '2' as closed, so 'Resolved' should keep its
 * second place.
 */
const STATUSES = [
  {label: 'Ongoing', name: 'Open'},
  {label: 'Resolved', name: 'Closed'},
  {label: 'Urgent', name: 'Urgent'},
  {label: 'On hold', name: 'On hold'},
];
/**
 * Repeated entries are weights: of seven, three are '1', two are '2', and '3' and '4' have one
 * each.
 */
const RANDOM_STATUSES = ['1', '1', '1', '2', '2', '3', '4'];

/** The role, its name from the holder's side, and the holder's type of contact. */
const ROLES = [
  ['Caseworker', 'Caseworker for', 'Individual'],
  ['Interpreter', 'Interpreter for', 'Individual'],
  ['Landlord', 'Landlord of', 'Organization'],
];

/**
 * These are statuses of activities. Cases have their own numbers, so '2' below means one thing for
 * a case and another for a step.
 */
const COMPLETED = '2';
const SCHEDULED = '1';

/** Adds cases for some people and all users. The users' cases are about their work; `staff` has a full page. */
export function addCases(making: Making, users: Person[], people: Person[]): void {
  const {tables} = making;
  const random = new Random(815);
  addOptions(tables, 'case_status', STATUSES);
  for (const title of Object.keys(STORIES)) tables.add('CaseType', {title, name: title, is_active: '1'});
  // All three roles are stored, but cases only use the first, the caseworker.
  const roles = ROLES.map(([role, inverse, holder]) =>
    tables.add('RelationshipType', {
      name_a_b: role,
      label_a_b: role,
      name_b_a: inverse,
      label_b_a: inverse,
      contact_type_a: 'Individual',
      contact_type_b: holder,
      type: 'case',
      is_active: '1',
    }),
  );
  // Read back after the types were added, as their rows carry the ids. Their order is relied on
  // below.
  const types = tables.all('CaseType');

  // Adds one case that began `day` days from today. The day must be negative: the dates of
  // creation and change are reckoned backwards from it. Day -100 gives a case created 100 days ago
  // and changed 50 days ago.
  const add = ({row: client}: Person, type: Row, day: number) => {
    const {subject, details, steps} = random.pick(STORIES[String(type.title)]);
    // A small organisation has only its users.
    const colleague = random.pick(people.length ? people : users).row.id;
    // Compares row objects, so `client` has to be the same object as in `users`. The first user
    // takes cases of other people that are less than 60 days old: day -59 goes to them, day -60 to
    // the colleague. Users' own cases go to the colleague whatever their age.
    const isOwn = users.some(({row}) => row === client);
    // The staff member has the newest cases, which then appear in the calendar.
    const caseworker = day > -60 && !isOwn ? users[0].row.id : colleague;
    // Kept in a variable because it also decides whether the last step is done.
    const status = random.pick(RANDOM_STATUSES);
    const {id} = tables.add('Case', {
      subject,
      details,
      case_type_id: type.id,
      status_id: status,
      start_date: timeOn(making, day, random.int(8, 17), random.pick([0, 30])),
      contact_id: client.id,
      duration: random.pick(['30', '45', '60']),
      is_deleted: '0',
      created_date: timeAgo(making, -24 * day),
      modified_date: timeAgo(making, -12 * day),
    });
    // The client is side a and the caseworker side b, in line with the role's two names.
    tables.add('Relationship', {
      contact_id_a: client.id,
      contact_id_b: caseworker,
      relationship_type_id: roles[0].id,
      case_id: id,
      is_active: '1',
    });
    steps.forEach((step, i) => {
      // Steps are nine days apart. Four steps from day -20 fall on -20, -11, -2 and 7, so the last
      // is still ahead; from day -100 the last falls on -73 and is overdue if the case is open.
      const stepDay = day + i * 9;
      // Each step starts an hour later than the one before, from ten o'clock. In a user's own case
      // nobody is the target, since the case is about the staff themselves.
      tables.add('Activity', {
        subject: step,
        activity_type_id: i === 0 ? '1' : '11',
        activity_date_time: timeOn(making, stepDay, 10 + i),
        // The last step of a case that is still open is due, or overdue.
        status_id: status !== '2' && i === steps.length - 1 ? SCHEDULED : COMPLETED,
        priority_id: '2',
        details: i === 1 ? '<p>Took longer than we thought. Ask again next week.</p>' : undefined,
        duration: '30',
        source_contact_id: caseworker,
        assignee_contact_id: [caseworker],
        target_contact_id: isOwn ? [] : [client.id],
        case_id: id,
        is_deleted: '0',
        is_test: '0',
        is_current_revision: '1',
        created_date: timeAgo(making, -24 * day),
      });
    });
  };

  // The last type is kept for users, and the loop over other people draws from all types but this
  // one.
  const [ownStaff] = types.slice(-1);
  users.forEach((user, i) => {
    // Start days lie 2 to 400 days back, which keeps `day` negative as `add` needs it.
    for (let n = 0; n < (i === 0 ? 23 : 2); n++) add(user, ownStaff, -random.int(2, 400));
  });
  for (const person of people)
    if (random.chance(0.25)) add(person, random.pick(types.slice(0, -1)), -random.int(2, 400));
}
