import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';

import {Actions} from '../actions';
import {PetitionTabs} from '../components/PetitionTabs';
import {Selectors} from '../slice';

type PetitionsProps = ScreenProps & {
  /** The contact who signs, by default the user. */
  contactId?: Id;
  title?: string;
};

/** The site's petitions, for logged-in users. */
export default function Petitions(props: PetitionsProps) {
  const userId = useAppSelector(({auth}) => auth.userId);
  const {componentId, contactId = userId} = props;
  const dispatch = useDispatch();
  const unsigned = useAppSelector(Selectors.petitionsNewList);
  const signed = useAppSelector(Selectors.petitionsCompletedList);
  useFeatureBar(props, {title: t('petitions.petitionsScreen.screenTitle'), name: 'petitions'});

  const refresh = () => dispatch(Actions.refreshPetitionsLists(contactId));
  useFirstAppear(refresh);

  return (
    <PetitionTabs
      unsigned={{
        petitionsList: unsigned,
        request: Actions.fetchPetitionsList({key: 'new', contactId}),
        refresh,
        onPress: ({id: petitionId, title}) =>
          void NavigationService.pushScreen(componentId, 'petitions.CheckProfile', {
            passProps: {petitionId, contactId, title},
          }),
      }}
      signed={{
        petitionsList: signed,
        request: Actions.fetchPetitionsList({key: 'completed', contactId}),
        refresh,
        onPress: ({id: petitionId, title}) =>
          void NavigationService.showModal('petitions.Petition', {
            passProps: {petitionId, contactId, title, completed: true},
          }),
      }}
    />
  );
}
