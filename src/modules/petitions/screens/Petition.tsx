import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {Selectors as PublicSelectors} from '#/modules/publicPetitions/slice';
import {PollPage} from '#/ui-kit/poll/PollPage';
import {useRecord} from '#/ui-kit/record/useRecord';

import {usePetitionModule} from '../components/usePetitionModule';

type PetitionProps = ScreenProps & {
  petitionId: Id;
  /** Who signs; nobody known for a visitor. */
  contactId?: Id;
  /** It was signed before, or can't be: the answers are there to be read. */
  completed?: boolean;
  /** What the signer has told about themselves. */
  checkProfilePass?: Record<string, string>;
  title?: string;
  /** Called when the signature is done. */
  onFinish?: () => void;
};

/** The questions of a petition, to be answered or read. */
export default function Petition(props: PetitionProps) {
  const {componentId, petitionId, completed, checkProfilePass, onFinish} = props;
  const {isVisitor, userId, petition, Actions} = usePetitionModule();
  const contactId = props.contactId ?? (isVisitor ? undefined : userId);
  const signer = useAppSelector(ContactsSelectors.contact(contactId))?.display_name;
  const visitor = useAppSelector(PublicSelectors.participantName(petitionId));

  const reading = useRecord({
    ...props,
    held: petition,
    read: () =>
      completed ? Actions.fetchPetitionSignedData({petitionId, contactId}) : Actions.fetchPetition({petitionId}),
  });

  return (
    <PollPage
      {...props}
      reading={reading}
      notConfigured={t('petitions.summary.notConfiguredPetition')}
      // Until they are read, what is held may be another petition's.
      poll={reading.isReading || reading.hasFailed ? [] : (reading.record ?? [])}
      pollId={petitionId}
      contactId={contactId}
      profileData={checkProfilePass}
      participantrName={isVisitor ? visitor : signer}
      submit={Actions.submitPetition}
      onSubmitted={() =>
        void NavigationService.pushScreen(componentId, 'petitions.ThankYou', {passProps: {contactId, onFinish}})
      }
    />
  );
}
