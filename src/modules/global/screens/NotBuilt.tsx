import {t} from '#/core/i18n/t';
import {engine} from '#/core/navigation/engine';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {SearchBand} from '#/ui-kit/SearchBand';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

/** Stands for a screen that isn't there yet. */
export default function NotBuilt({componentId, isPushed, isModal}: ScreenProps) {
  const isOverlay = engine.getLayout().overlays.includes(componentId);
  const isFirst = !isPushed && !isModal && !isOverlay;
  const isTab = isFirst && NavigationService.tabsType === 'main';
  // The way to the login stands in the top bar alone.
  const isPublicTab = isFirst && NavigationService.tabsType === 'public';
  const [, moduleKey = ''] = engine.getPage(componentId)?.screenId.split('.') ?? [];
  const menu = {id: 'burger', testID: 'burger-button', component: 'fernhop.DrawerToggle'};
  useTopBar(componentId, isPublicTab ? publicTabButtons(moduleKey) : {leftButtons: isTab ? [menu] : undefined});

  const goBack = () =>
    isPushed ? NavigationService.popScreen(componentId) : NavigationService.dismissModal(componentId);

  return (
    <>
      {isTab && <SearchBand />}
      <NetworkActivityBar />
      <EmptyScreenState
        title={t('notBuilt.title')}
        subtitle={t('notBuilt.subtitle')}
        retryTitle={t('common.back')}
        onRetryPress={isPushed || isModal || isOverlay ? goBack : undefined}
      />
    </>
  );
}
