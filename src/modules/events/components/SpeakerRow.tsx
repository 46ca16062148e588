import {t} from '#/core/i18n/t';
import {ContactRow} from '#/ui-kit/contact/ContactRow';

import {useMaySeeFiles} from '../permissions';
import type {Speaker} from '../types';

type SpeakerRowProps = {
  person: Speaker;
  /** Shows their job title and employer. */
  withJob?: boolean;
  separator?: boolean;
  onPress: () => void;
};

/** A speaker or participant of a session. */
export const SpeakerRow = ({person, withJob, separator, onPress}: SpeakerRowProps) => {
  const maySeePicture = useMaySeeFiles();
  return (
    <ContactRow
      id={person.contact_id ?? person.participant_id}
      name={person.display_name}
      avatarUrl={maySeePicture ? person.image_URL : undefined}
      role={withJob ? jobOf(person) : undefined}
      separator={separator}
      verticalTextAligment="center"
      onPress={onPress}
      testID={`SpeakerRow.${person.contact_id}`}
      partTestIDs={PART_TEST_IDS}
    />
  );
};

const PART_TEST_IDS = {avatar: 'ProfileHeader.avatar', name: 'SpeakerRow.FullName', role: 'SpeakerRow.role'};

/** "Chair at Acme" */
const jobOf = ({job_title, current_employer}: Speaker) =>
  [job_title, current_employer && `${t('events.speakerScreen.at')} ${current_employer}`].filter(Boolean).join(' ');
