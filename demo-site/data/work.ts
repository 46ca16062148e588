import type {Value} from '../db/tables';
import {SITE_ADDRESS} from '../site/address';
import {timeAgo, timeOn, type Making} from './context';
import type {Person} from './people';

const SUBJECTS: Record<string, string[]> = {
  Meeting: ['Plan the summer fair', 'Budget for next year', 'Welcome new volunteers', 'Talk about the roof'],
  'Phone Call': ['Ask about the delivery', 'Thank for the donation', 'Arrange a visit'],
  Email: ['Send the minutes', 'Invite to the reading evening'],
  'Home visit': ['Bring the groceries', 'Look at the heating'],
  Interview: ['Interview for the youth centre'],
  Volunteering: ['Help at the food bank', 'Paint the hall', 'Water the community garden'],
  'Follow up': ['See whether all went well'],
};

const PLACES = ['Room 2', 'Community hall', 'Café on the corner', 'Online', undefined];
const SCHEDULED = '1';
const COMPLETED = '2';
const CANCELLED = '3';

/** Activities from some months ago to some weeks ahead; those of the users are many enough to page through. */
export function addActivities(making: Making, users: Person[], people: Person[], staffId: string): void {
  const {random, tables} = making;
  const types = tables.where('OptionGroup', 'name', 'activity_type')[0].id;
  const typeIds = new Map(tables.where('OptionValue', 'option_group_id', types).map((row) => [row.name, row.value]));
  const add = (assignee: Person, target: Person, day: number) => {
    const type = random.pick(Object.keys(SUBJECTS));
    const isPast = day < 0;
    const activity = tables.add('Activity', {
      subject: random.pick(SUBJECTS[type]),
      activity_type_id: typeIds.get(type),
      activity_date_time: timeOn(making, day, random.int(8, 19), random.pick([0, 15, 30])),
      status_id: random.chance(0.08) ? CANCELLED : isPast ? COMPLETED : SCHEDULED,
      priority_id: random.pick(['1', '2', '2', '2', '3']),
      details: `<p>Please have a look at <b>last time's notes</b> before.</p><p>Questions to ${assignee.row.first_name}.</p>`,
      duration: random.pick(['15', '30', '60', '90']),
      location: random.pick(PLACES),
      source_contact_id: random.chance(0.5) ? staffId : assignee.row.id,
      assignee_contact_id: [assignee.row.id],
      target_contact_id: [target.row.id],
      is_deleted: '0',
      is_test: '0',
      is_current_revision: '1',
    });
    if (random.chance(0.1)) addAttachment(making, activity.id);
  };
  const everybody = [...users, ...people];
  for (const user of users) {
    for (let i = 0; i < 45; i++) add(user, random.pick(everybody), random.int(-40, 25));
  }
  for (const person of people) if (random.chance(0.4)) add(person, random.pick(everybody), random.int(-200, 30));
}

function addAttachment({tables}: Making, activityId: string): void {
  tables.add('Attachment', {
    name: 'minutes.txt',
    mime_type: 'text/plain',
    url: `${SITE_ADDRESS}/files/minutes.txt`,
    entity_table: 'quillery_activity',
    entity_id: activityId,
  });
}

const NOTES = [
  ['Allergy', 'Is allergic to nuts: tell the kitchen.'],
  ['Phone', 'Is best reached after six in the evening.'],
  ['Newsletter', 'Would like to get it on paper.'],
  ['First talk', 'Came by at the open day and wants to help with the garden.\nKnows a carpenter.'],
];

export function addNotes(making: Making, users: Person[], people: Person[], staffId: string): void {
  const {random, tables} = making;
  const add = ({row}: Person) => {
    const [subject, note] = random.pick(NOTES);
    tables.add('Note', {
      subject,
      note,
      privacy: random.chance(0.9) ? '1' : '2',
      contact_id: staffId,
      entity_table: 'quillery_contact',
      entity_id: row.id,
      modified_date: timeAgo(making, random.int(1, 9000)),
    });
  };
  for (const user of users) for (let i = 0; i < 23; i++) add(user);
  for (const person of people) if (random.chance(0.25)) add(person);
}

/** What the site has sent to the phones of its users. */
export function addPushMessages(making: Making, users: Person[]): void {
  const {random, tables} = making;
  for (const {row} of users) {
    const add = (kind: string, id: string, sender: Value | undefined) =>
      tables.add('PushNotificationMessages', {
        contact_id: row.id,
        // A sentence of the extension's own: whoever shows it puts the sender's name in.
        message: `%display_name has created ${kind}.`,
        entity_table: kind,
        entity_id: id,
        send_date: timeAgo(making, random.int(1, 700)),
        invoke_contact_id: sender,
        is_deleted: '0',
      });
    for (const activity of tables.where('Activity', 'assignee_contact_id', row.id).slice(0, 24)) {
      add('activity', activity.id, activity.source_contact_id);
    }
    for (const {event_id} of tables.where('Participant', 'contact_id', row.id).slice(0, 3)) {
      add('participant', String(event_id), users[0].row.id);
    }
  }
}
