import type {EventSession} from '../types';

/** The ids in a text, which are separated by commas. */
const idsIn = (text: unknown): string[] =>
  String(text ?? '')
    .split(',')
    .map((id) => id.trim());

/** Returns the participant ids of a session's speakers. */
export const speakerIds = ({speakers_id}: EventSession): string[] => idsIn(speakers_id);

/** Returns the contact ids of a session's participants. An entry may have several of them. */
export const listenerIds = ({participants = []}: EventSession): string[] =>
  participants.flatMap(({contact_id}) => idsIn(contact_id));
