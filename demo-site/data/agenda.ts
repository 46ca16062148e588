/*
 * Gives an event a programme: rooms, speakers and two days of sessions, all from fixed lists
 * without any chance. Rooms are stored first and the event's participants are split into speakers
 * and listeners, because sessions refer to both by id. The event and its participants must already
 * be in the tables.
 */
import {SITE_ADDRESS} from '../site/address';
import {addMinutes} from '../site/clock';
import type {Making} from './context';

/**
 * Only name and colour are required; texts left out are stored as empty strings.
 */
interface Room {
  name: string;
  colour: string;
  description?: string;
  wayThere?: string;
  /** Pictures of the room and its plan. */
  files?: string[];
  /** Set if the room isn't at the event's own address. */
  position?: [latitude: string, longitude: string];
}

/**
 * Sessions name their room by its place in this list, counted from 0, so new rooms belong at the
 * end. The place also gives the weight, counted from 1.
 */
const ROOMS: Room[] = [
  {
    name: 'Great hall',
    colour: '#5589b7',
    description:
      'The hall of the old grain exchange seats 300 people. The stage is at the river side. There is a hearing loop in the first six rows, and a ramp leads up to the stage from the left. Coffee and water stand in the gallery from eight in the morning; please take your cups back there. The cloakroom is below the stairs and closes at seven. Photographs may be taken without a flash. If the fire bell rings, leave by the doors to the river and wait at the landing stage until you have been counted.',
    wayThere: 'Up the stairs behind the entrance, or by the lift at the left',
    files: ['hall-1.png', 'hall-2.png', 'hall-3.png', 'plan.pdf', 'hall-4.png', 'hall-5.png'],
  },
  {name: 'Library', colour: '#b7903a', description: 'Quiet, with room for 30 people.', files: ['library-1.png']},
  {name: 'Workshop', colour: '#4a9b6e', wayThere: 'Across the yard', position: ['51.5101', '-0.1281']},
  {name: 'Garden', colour: '#a05a9c'},
];

/** Day, start, length in minutes, room, title and speakers. */
type Plan = [day: number, start: string, minutes: number, room: number, title: string, speakers: number[]];

/**
 * The day counts from 0, the event's first day. Speakers are numbers from 0 to 4, the places of
 * the first five participants. An empty list, as for lunch, also leaves the description empty.
 */
const SESSIONS: Plan[] = [
  [0, '09:00', 30, 0, 'Welcome', [0]],
  [0, '09:30', 90, 0, 'What makes a good neighbourhood?', [0, 1, 2]],
  [0, '10:00', 60, 1, 'Reading together', [3]],
  [0, '11:15', 105, 0, 'Streets to play in', [1]],
  // These two overlap in the same room.
  [0, '11:15', 45, 2, 'Mend your bicycle', [4]],
  [0, '11:45', 75, 2, 'A tour of the workshop', [4, 2]],
  [0, '13:00', 60, 3, 'Lunch', []],
  [0, '14:00', 120, 1, 'Writing to the council', [3, 0]],
  [0, '14:00', 60, 3, 'Gardens on roofs', [2]],
  [0, '16:30', 30, 0, 'What we have heard today', [0]],
  [1, '09:30', 60, 0, 'Who pays for it?', [1, 3]],
  [1, '10:45', 20, 1, 'Five-minute ideas', [2, 4]],
  [1, '10:45', 90, 2, 'Build a bench', [4]],
  [1, '13:00', 60, 3, 'Lunch', []],
  [1, '14:00', 90, 0, 'What comes next', [0, 1]],
];

/**
 * Starts in the middle of a sentence because the speaker's first name is put before it.
 */
const BIOGRAPHY =
  'has lived by the river for thirty years and knows every path along it. After some time as a teacher came the first street festival, then the repair café, then the long fight for the crossing at the school. Talks about all of it with pleasure, and answers letters.';

const SPEAKER = '4';

/** Adds rooms and two days of sessions to an event. Some of its participants are the speakers. */
export function addAgenda({tables}: Making, eventId: string): void {
  const event = tables.find('Event', eventId)!;
  const people = tables.where('Participant', 'event_id', eventId);
  // The rooms hang on the event's location block. Only a room with a position of its own gets an
  // address and coordinates, which here is the workshop; for the others they stay empty.
  const rooms = ROOMS.map(({name, colour, description = '', wayThere = '', files = [], position}, i) =>
    tables.add('Venue', {
      location_id: event.loc_block_id,
      name,
      description,
      address: position ? '14 Mill Street' : '',
      address_description: wayThere,
      latitude: position?.[0] ?? '',
      longitude: position?.[1] ?? '',
      background_color: colour,
      border_color: colour,
      weight: String(i + 1),
      is_active: '1',
      files: files.map((file) => `${SITE_ADDRESS}/files/${file}`),
    }),
  );
  // The first five participants speak and the next four listen. Speakers stay participant rows,
  // since sessions store participant ids for them, while listeners are reduced to contact ids.
  // With fewer participants both lists are just shorter.
  const [speakers, listeners] = [people.slice(0, 5), people.slice(5, 9).map((row) => String(row.contact_id))];
  for (const [i, speaker] of speakers.entries()) {
    const name = tables.find('Contact', speaker.contact_id)?.first_name;
    // The fifth speaker has no biography, so the site also has an example of that.
    tables.change('Participant', speaker, {role_id: SPEAKER, biography: i === 4 ? '' : `${name} ${BIOGRAPHY}`});
  }
  for (const [day, start, minutes, room, title, speakerNumbers] of SESSIONS) {
    // Only the date of the event's start is used. If it starts on '2030-05-03 18:00:00', a session
    // on day 1 at 09:30 begins as '2030-05-03 09:30:00' and is moved on by 1440 minutes to
    // '2030-05-04 09:30:00'.
    const time = addMinutes(`${String(event.start_date).slice(0, 10)} ${start}:00`, day * 24 * 60);
    // A speaker number without a participant is dropped and leaves no gap in the list. Titles of
    // odd length get the listeners: 'Welcome' has 7 characters and gets them, 'Reading together'
    // has 16 and gets none. So the sample has both kinds without drawing at random.
    tables.add('EventSession', {
      event_id: eventId,
      title,
      description: speakerNumbers.length > 0 ? `${title}: with time for questions and for tea.` : '',
      start_time: time,
      end_time: addMinutes(time, minutes),
      venue_id: rooms[room].id,
      speaker_ids: speakerNumbers.flatMap((number) => speakers[number]?.id ?? []),
      listener_ids: title.length % 2 ? listeners : [],
      is_display: '1',
      /** Contacts who have marked the session as a favourite. */
      fans: [],
    });
  }
}
