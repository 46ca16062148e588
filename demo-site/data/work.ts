/*
 * Writes notes and phone notifications for the demo's users and contacts. addNotes gives each user
 * the whole list of own notes, and about a quarter of the people one note each. addPushMessages
 * reads activities and participations from the tables and turns some of them into messages, so it
 * has to run after those have been added, or it finds nothing to report. Both draw from the
 * generator in making, so the order of draws affects later data too.
 */
import type {Value} from '../db/tables';
import {timeAgo, type Making} from './context';
import type {Person} from './people';

/** Notes about people: subject, which may be empty, and text. */
const NOTES = [
  ['Nut allergy', 'Is allergic to nuts: tell the kitchen before every event.'],
  ['How to reach', 'Is best reached after six in the evening, and rather by text message than by phone.'],
  ['Newsletter', 'Would like to get it on paper, in large print if we can.'],
  [
    'First talk at the open day',
    'Came by at the open day and wants to help with the garden. Has a small van, which we may use on Saturdays, and knows a carpenter who could look at the benches.\n\nAgreed:\n- send the plan of the beds\n- a key for the shed, against a signature\n- ring again in spring, when the seedlings arrive\n\nDoes not want to be on the photos of the group.',
  ],
  ['', 'Rang, nobody there. Left a message.'],
  ['Wheelchair', 'Needs the entrance at the back and a place at the end of a row.'],
  ['Languages', 'Speaks Portuguese and some Ukrainian, and is glad to interpret.'],
  ['Complaint', 'The hall was cold at the reading. Apologised, and promised blankets.'],
  ['', 'Asked for a receipt for the tax office. Sent the same day.'],
];

/** Notes about the users, by themselves or a colleague. More than a page. */
const OWN_NOTES = [
  ['Keys', 'Hall: no. 14, since the summer fair. Shed: hangs behind the fuse box.'],
  ['Heating of the hall', 'Has to be on by noon for an evening event. The timer forgets itself after a power cut.'],
  [
    'Handover of the food bank',
    'Mondays: bread comes at seven, somebody has to be there.\nWednesdays: sort out what has passed its date, and write it down.\nFridays: 40 bags, 6 of them without pork, 3 without gluten.\n\nThe scales stand in the office. The van needs diesel, not petrol.\nIf the freezer beeps: close the lid, wait for ten minutes, then ring Harriet.\nThe list of families is in the blue folder and never leaves the room.',
  ],
  ['', 'Ask the council whether the road can be closed for the fair.'],
  ['Expenses', 'Paid 38.50 for paint out of my own pocket. The treasurer has the receipt.'],
  ['First aid', 'Course passed in March, valid for two years.'],
  ['Projector', 'Works with the grey cable only.'],
  ['Thursdays', 'Evening class until the summer: no meetings after five.'],
  ['Choir', 'Wants the small room from October, and a piano in tune.'],
  ['Offer for the roof', 'The cheapest one is without the gutters. Ask again.'],
  ['', 'Water the tomatoes while Toby is away.'],
  ['Press', 'The weekly paper takes notices until Tuesday noon.'],
  ['Idea', 'A repair café: two people who solder, one with a sewing machine.'],
  ['Cups', '60 in the cupboard, 40 in the cellar, the rest is lost.'],
  ['Volunteers', 'Three new ones since the open day. Introduce them to each other.'],
  ['Insurance', 'Covers the bouncy castle only if somebody stands beside it.'],
  ['Holiday', 'Away in the second half of July. Harriet has the phone.'],
  ['Minutes', 'Go out within a week, or nobody remembers.'],
  ['', 'The reading evening needs blankets.'],
  ['Thank-you cards', 'Still to write: the bakery, the brass band, the neighbours at no. 7.'],
  ['Youth centre', 'They lend us their benches if we bring them back dry.'],
  ['Printer', 'Takes thick paper from behind, one sheet at a time.'],
  ['Annual report', 'Figures by the end of January, photos from the fair.'],
];

export function addNotes(making: Making, users: Person[], people: Person[], staffId: string): void {
  const {random, tables} = making;
  // The third user acts as the colleague, so the list needs at least three. Notes about that user
  // all have the same author, whichever way the draw goes.
  const colleagueId = users[2].row.id;
  // The author goes into contact_id, and the person whom the note is about into entity_id. An
  // empty subject is stored as undefined. About nine in ten notes get privacy '0', the others '1',
  // which the note_privacy group calls 'Author Only'.
  const add = ({row}: Person, authorId: string, [subject, note]: string[]) =>
    tables.add('Note', {
      subject: subject || undefined,
      note,
      privacy: random.chance(0.9) ? '0' : '1',
      contact_id: authorId,
      entity_table: 'quillery_contact',
      entity_id: row.id,
      modified_date: timeAgo(making, random.int(1, 9000)),
    });
  for (const user of users) {
    // Every user gets all 23 notes, about four in five written by the user and the rest by the
    // colleague. The author is drawn before add draws privacy and date.
    for (const note of OWN_NOTES) add(user, random.chance(0.8) ? user.row.id : colleagueId, note);
  }
  // A text is picked only after the first draw succeeds, and it isn't used up, so several people
  // may have the same note.
  for (const person of people) if (random.chance(0.25)) add(person, staffId, random.pick(NOTES));
}

/** Adds the notifications that the site has sent to its users' phones. */
export function addPushMessages(making: Making, users: Person[]): void {
  const {random, tables} = making;
  for (const {row} of users) {
    // The kind goes into both the message and entity_table. The sender is stored as an id only,
    // and the message keeps its placeholder for the name.
    const add = (kind: string, id: string, sender: Value | undefined) =>
      tables.add('PushNotificationMessages', {
        contact_id: row.id,
        // The extension's own text, in which the app has to insert the sender's name.
        message: `%display_name has created ${kind}.`,
        entity_table: kind,
        entity_id: id,
        send_date: timeAgo(making, random.int(1, 700)),
        invoke_contact_id: sender,
        is_deleted: '0',
      });
    // A user gets at most 24 messages about activities, for the first ones that the lookup
    // returns. With the three participations below, 27 messages per user is the limit.
    for (const activity of tables.where('Activity', 'assignee_contact_id', row.id).slice(0, 24)) {
      add('activity', activity.id, activity.source_contact_id);
    }
    for (const {event_id} of tables.where('Participant', 'contact_id', row.id).slice(0, 3)) {
      // The id is that of the event, not of the participation, although the kind is 'participant'.
      // The first user is the sender of all of these.
      add('participant', String(event_id), users[0].row.id);
    }
  }
}
