import type {Value} from '../db/tables';
import {timeAgo, type Making} from './context';
import type {Person} from './people';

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
