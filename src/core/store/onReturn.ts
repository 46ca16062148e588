import {NavigationService} from '#/core/navigation/NavigationService';
import {isSet} from '#/core/utils/values';

import {call, select} from './effects';
import {GlobalActionTypes, type GlobalActions} from './globalActions';
import {on, type Steps} from './moduleSaga';

/**
 * For `watch`: runs `refetch` when a logged-in user comes to the app, as data may have changed since. At a launch it
 * waits for the first screen, which would be delayed by thousands of rows.
 */
export const onReturn = (refetch: Steps) =>
  on(GlobalActionTypes.ON_APP_FG, function* ({appLaunch}: GlobalActions['ON_APP_FG']) {
    if (appLaunch) yield* call(() => NavigationService.firstScreenShown);
    if (isSet((yield* select()).auth.userId)) yield* refetch();
  });
