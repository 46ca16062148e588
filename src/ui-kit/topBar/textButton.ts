import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';

/** A word to press in a top bar: Save, Done … `useTopBarPress` hears of it by its id. */
export const textButton = (id: string, title: string, testID?: string): TopBarButton => ({
  ...NavigationService.CANCEL_BUTTON,
  id,
  title,
  testID,
});
