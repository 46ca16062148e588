import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {backButton} from '#/core/navigation/buttons';
import {useHardwareBack, useScreenAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {Actions as PublicActions} from '#/modules/publicPetitions/actions';
import {ThanksPage} from '#/ui-kit/ThanksPage';

import {Actions} from '../actions';

type ThankYouProps = ScreenProps & {
  contactId?: Id;
  /** Closes what lies under the petition. */
  onFinish?: () => void;
};

/** The petition is signed. Every way out of here leads back to the list, past the answered questions. */
export default function ThankYou({componentId, contactId, onFinish}: ThankYouProps) {
  const dispatch = useDispatch();
  // What lies under the petition goes first, so that the list is there when the petition slides away.
  const leave = () => {
    onFinish?.();
    void NavigationService.dismissModal(componentId);
  };
  useTopBar(componentId, {leftButtons: [backButton(leave)]});
  useHardwareBack(componentId, () => {
    leave();
    return true;
  });
  // An iPhone's user may also pull the page away.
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
