import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {backButton} from '#/core/navigation/buttons';
import {useHardwareBack, useScreenAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';

import {Actions} from '../actions';

/** Shown after signing a petition. Every way back skips the questions and leads to the list. */
export default function ThankYou({componentId, contactId}: ScreenProps & {contactId?: Id}) {
  const dispatch = useDispatch();
  const leave = () => void NavigationService.dismissModal(componentId);
  useTopBar(componentId, {leftButtons: [backButton(leave)]});
  useHardwareBack(componentId, () => {
    leave();
    return true;
  });
  // On iOS the page can also be swiped away.
  useScreenAppear(componentId, () => () => {
    leave();
    if (contactId) {
      dispatch(Actions.fetchPetitionsList({key: 'completed', contactId}));
      dispatch(Actions.fetchPetitionsList({key: 'new', contactId}));
    } else dispatch(PublicActions.fetchPetitionsList());
  });

  return (
    <ThanksPage
      title={t('petitions.thankYou.title')}
      text={t('petitions.thankYou.info')}
      linkTitle={t('petitions.thankYou.back')}
      onLinkPress={leave}
      testID="ThankYou"
    />
  );
}
