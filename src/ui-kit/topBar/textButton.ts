import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';

/** Returns a text button for a top bar, such as Save or Done. `useTopBarPress` gets its id when it is pressed. */
export const textButton = (id: string, title: string, testID?: string): TopBarButton => ({
  ...NavigationService.CANCEL_BUTTON,
  id,
  title,
  testID,
});
