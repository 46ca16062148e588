/*
 * Fills the demo site with activities: random ones around today for users and other people, and
 * one for each event registration of a user. Both exported functions look up the ids of activity
 * types by name in the option tables, so these options must be there first. Registrations are
 * copied from participants and events, which must therefore exist as well. The random part draws
 * from its own generator with a fixed seed, so the same input gives the same choices.
 */
import {SITE_ADDRESS} from '../site/address';
import {timeAgo, timeOn, type Making} from './context';
import type {Person} from './people';
import {Random} from './random';

/**
 * A template that can be used many times; the person, day, status and priority are drawn when it
 * becomes an activity.
 */
interface Plan {
  type: string;
  subject: string;
  /**
   * The length, stored as text in the column `duration`.
   */
  minutes: number;
  place?: string;
  /** HTML, as the site's editor writes it. */
  details?: string;
  /**
   * The name shown for an attachment. The address is the same text file for all of them.
   */
  file?: string;
}

const PLANS: Plan[] = [
  {
    type: 'Meeting',
    subject: 'Plan the summer fair',
    minutes: 90,
    place: 'Community hall',
    details:
      '<p>Who brings what, and who stands where?</p><ul><li>Stalls: 24 are booked, <b>6 are free</b></li><li>Music: the choir at two, the brass band at four</li><li>Cake table: we still need eight cakes</li></ul><p>Please bring the list from last year. The council wants the plan of the stalls by the end of the month, and the fire brigade has asked for a way of three metres between them.</p>',
    file: 'Stalls and helpers.txt',
  },
  {
    type: 'Meeting',
    subject: 'Budget for next year',
    minutes: 60,
    place: 'Room 2',
    details: '<p>The heating costs more than we thought. Where do we save, and whom do we ask?</p>',
    file: 'Figures of this year.txt',
  },
  {type: 'Meeting', subject: 'Welcome new volunteers', minutes: 60, place: 'Café on the corner'},
  {
    type: 'Meeting',
    subject: 'Roof of the community hall: choose between the three offers and agree on when the work can begin',
    minutes: 45,
    place: 'Community hall, entrance at the back',
    details: '<p>The cheapest offer is without the gutters.</p>',
  },
  {
    type: 'Phone Call',
    subject: 'Ask when the chairs arrive',
    minutes: 15,
    details: '<p>Order of 60 chairs. They wanted to ring last week.</p>',
  },
  {type: 'Phone Call', subject: 'Say thank you for the donation', minutes: 15},
  {type: 'Phone Call', subject: 'Arrange a visit to the garden', minutes: 15},
  {type: 'Email', subject: 'Send the minutes', minutes: 15, file: 'Minutes.txt'},
  {type: 'Email', subject: 'Invite to the reading evening', minutes: 30},
  {
    type: 'Home visit',
    subject: 'Bring the groceries',
    minutes: 30,
    details: '<p>The bell is broken: please knock. No nuts.</p>',
  },
  {type: 'Home visit', subject: 'Look at the heating', minutes: 60},
  {
    type: 'Interview',
    subject: 'Interview for the youth centre',
    minutes: 45,
    place: 'Youth centre, 1st floor',
    details: '<p>Two places, five candidates. Questions are attached.</p>',
    file: 'Questions.txt',
  },
  {type: 'Volunteering', subject: 'Help at the food bank', minutes: 180, place: 'Food bank, Mill Street'},
  {type: 'Volunteering', subject: 'Paint the hall', minutes: 240, place: 'Community hall'},
  {type: 'Volunteering', subject: 'Water the community garden', minutes: 60, place: 'Community garden'},
  {type: 'Follow up', subject: 'See whether all went well', minutes: 15},
];

const SCHEDULED = '1';
const COMPLETED = '2';
const CANCELLED = '3';
const LEFT_MESSAGE = '4';

/**
 * Marks a row as neither deleted, nor a test, nor an outdated revision. The rows are added
 * straight to the tables here, so these values have to be given.
 */
const LIVE = {is_deleted: '0', is_test: '0', is_current_revision: '1'};

/**
 * Maps the name of each activity type to its option value, which is what activities store. The
 * option group must exist, or reading its id throws. A name without an option gives undefined, so
 * each type in PLANS needs one with exactly that name.
 */
const typeIds = ({tables}: Making) => {
  const group = tables.where('OptionGroup', 'name', 'activity_type')[0].id;
  return new Map(tables.where('OptionValue', 'option_group_id', group).map((row) => [row.name, row.value]));
};

/** Adds activities from some months ago to some weeks ahead. Each user has several pages of scheduled ones. */
export function addActivities(making: Making, users: Person[], people: Person[], staffId: string): void {
  const {tables} = making;
  // A separate generator, so that changes to activities don't affect the other data.
  const random = new Random(4711);
  const types = typeIds(making);

  // Adds one activity, `day` days from today; negative days are past. `others` are the people it
  // may be about and shouldn't contain the assignee.
  const add = (assignee: Person, others: Person[], day: number) => {
    const plan = random.pick(PLANS);
    const isPast = day < 0;
    // One in ten is cancelled, and one in ten of the remaining nine left a message: about 10%, 9%
    // and 81% completed. This is drawn for coming days as well, but they ignore it and are
    // scheduled. Today, day 0, counts as coming.
    const done = random.chance(0.1) ? CANCELLED : random.chance(0.1) ? LEFT_MESSAGE : COMPLETED;
    // The creation date lies 14 days before the activity, but at least one day before now. Day -40
    // gives 54 days ago; day 10 gives 4 days ago; day 45 would give -31, so it becomes one day
    // ago. Without the lower limit, activities far ahead would be created in the future.
    const activity = tables.add('Activity', {
      subject: plan.subject,
      activity_type_id: types.get(plan.type),
      activity_date_time: timeOn(making, day, random.int(8, 19), random.pick([0, 15, 30])),
      status_id: isPast ? done : SCHEDULED,
      priority_id: random.pick(['1', '2', '2', '2', '3']),
      details: plan.details,
      duration: String(plan.minutes),
      location: plan.place,
      source_contact_id: random.chance(0.5) ? staffId : assignee.row.id,
      assignee_contact_id: [assignee.row.id],
      target_contact_id: random.some(others, random.pick([1, 1, 2, 4])).map(({row}) => row.id),
      created_date: timeAgo(making, 24 * Math.max(1, 14 - day)),
      ...LIVE,
    });
    // Needs the id of the activity just added, because an attachment refers to its owner by table
    // name and id.
    if (plan.file) {
      tables.add('Attachment', {
        name: plan.file,
        mime_type: 'text/plain',
        url: `${SITE_ADDRESS}/files/minutes.txt`,
        entity_table: 'quillery_activity',
        entity_id: activity.id,
      });
    }
  };

  const everybody = [...users, ...people];
  // Compares the objects themselves, so two people with the same name aren't mixed up.
  const othersThan = (person: Person) => everybody.filter((other) => other !== person);
  // The days reach from 40 days ago to 45 ahead, so about half of the 70 activities are still
  // scheduled.
  for (const user of users) for (let i = 0; i < 70; i++) add(user, othersThan(user), random.int(-40, 45));
  // About four in ten of the other people get a single activity, mostly in the past since the
  // range leans that way.
  for (const person of people) if (random.chance(0.4)) add(person, othersThan(person), random.int(-200, 30));
}

/** Adds the activity that the site creates for each registration for an event. */
export function addRegistrations(making: Making, users: Person[]): void {
  const {tables} = making;
  // Looked up once, since it is the same for all registrations. A participant's status '2' makes
  // the activity completed and any other leaves it scheduled; the activity keeps the participant's
  // id as its source record.
  const type = typeIds(making).get('Event Registration');
  for (const {row} of users) {
    for (const participant of tables.where('Participant', 'contact_id', row.id)) {
      const event = tables.find('Event', participant.event_id);
      tables.add('Activity', {
        subject: `${String(event?.title)}: registered`,
        activity_type_id: type,
        activity_date_time: event?.start_date,
        status_id: participant.status_id === '2' ? COMPLETED : SCHEDULED,
        priority_id: '2',
        source_contact_id: row.id,
        source_record_id: participant.id,
        created_date: participant.register_date,
        ...LIVE,
      });
    }
  }
}
