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
  /** The signer, by default the user. Visitors have none. */
  contactId?: Id;
  /** Shows the petition read-only, because it was signed before or can't be signed. */
  completed?: boolean;
  /** The signer's personal data, by the site's names. */
  checkProfilePass?: Record<string, string>;
  title?: string;
};

/** The questions of a petition, to be answered or read. */
export default function Petition(props: PetitionProps) {
  const {componentId, petitionId, completed, checkProfilePass} = props;
  const {isVisitor, userId, Actions, questionsReadBy} = usePetitionModule();
  const contactId = props.contactId ?? (isVisitor ? undefined : userId);
  const signer = useAppSelector(ContactsSelectors.contact(contactId))?.display_name;
  const visitor = useAppSelector(PublicSelectors.participantName(petitionId));

  const read = () =>
    completed ? Actions.fetchPetitionSignedData({petitionId, contactId}) : Actions.fetchPetition({petitionId});
  const page = useRecord({...props, stored: questionsReadBy(read()), read});

  return (
    <PollPage
      {...props}
      request={page}
      notConfigured={t('petitions.summary.notConfiguredPetition')}
      poll={page.record ?? []}
      pollId={petitionId}
      contactId={contactId}
      profileData={checkProfilePass}
      display_name={signer}
      participantrName={isVisitor ? visitor : signer}
      submit={Actions.submitPetition}
      onSubmitted={() =>
        void NavigationService.pushScreen(componentId, 'petitions.ThankYou', {
          passProps: {contactId},
          isAutomatic: true,
        })
      }
    />
  );
}
