import {t} from '#/core/i18n/t';
import {SearchBand} from '#/core/modules/search';
import {engine} from '#/core/navigation/engine';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

/** Stands for a screen that isn't there yet. */
const NotBuilt = ({componentId, isPushed, isModal}: ScreenProps) => {
  const isOverlay = engine.getLayout().overlays.includes(componentId);
  const isTab = !isPushed && !isModal && !isOverlay && NavigationService.tabsType === 'main';
  useTopBar(componentId, {
    leftButtons: isTab ? [{id: 'burger', testID: 'burger-button', component: 'fernhop.DrawerToggle'}] : undefined,
  });

  const goBack = () =>
    isPushed ? NavigationService.popScreen(componentId) : NavigationService.dismissModal(componentId);

  return (
    <>
      {isTab && <SearchBand />}
      <NetworkActivityBar />
      <EmptyScreenState
        title="We are still working on this page"
        subtitle="It comes with one of the next versions of the app."
        retryTitle={t('common.back')}
        onRetryPress={isPushed || isModal || isOverlay ? goBack : undefined}
      />
    </>
  );
};

export default NotBuilt;
