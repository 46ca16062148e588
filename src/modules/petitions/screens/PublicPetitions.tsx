import {shallowEqual, useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {useFirstAppear, useHardwareBack, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Actions} from '#/modules/publicPetitions/actions';
import {Selectors} from '#/modules/publicPetitions/slice';
import type {Petition} from '#/modules/surveys/types';
import {askToChangeServer} from '#/ui-kit/topBar/askToChangeServer';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

import {PetitionTabs} from '../components/PetitionTabs';

/** The site's petitions, for visitors: a tab of the public area. */
export default function PublicPetitions({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const siteName = useAppSelector(({auth}) => auth.siteName);
  const unsigned = useAppSelector(Selectors.petitionsNewList, shallowEqual);
  const signed = useAppSelector(Selectors.petitionsCompletedList, shallowEqual);
  const maySign = usePermission('sign_petition');

  useTopBar(componentId, {title: siteName, ...publicTabButtons('petitions')});
  useHardwareBack(componentId, () => {
    if (AppConfig.auth.showDomain) askToChangeServer();
    return AppConfig.auth.showDomain;
  });

  const refresh = () => dispatch(Actions.fetchPetitionsList());
  useFirstAppear(refresh);

  const read = ({id: petitionId, title}: Petition) =>
    void NavigationService.showModal('publicPetitions.PublicPetition', {
      passProps: {petitionId, title, completed: true},
    });
  const sign = ({id: petitionId, title}: Petition) =>
    void NavigationService.pushScreen(componentId, 'publicPetitions.PublicProfile', {passProps: {petitionId, title}});

  const list = {request: Actions.fetchPetitionsList(), refresh};
  return (
    <PetitionTabs
      unsigned={{...list, petitionsList: unsigned, onPress: maySign ? sign : read}}
      signed={{...list, petitionsList: signed, onPress: read}}
    />
  );
}
