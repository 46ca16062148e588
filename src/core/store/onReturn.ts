import {call, select} from '#/core/store/effects';

import {NavigationService} from '#/core/navigation/NavigationService';
import {isSet} from '#/core/utils/values';

import {GlobalActionTypes, type GlobalActions} from './globalActions';
import {on, type Steps} from './moduleSaga';

/**
 * For `watch`: reads again, when a user comes to the app, what may have changed since. At a launch what is held shows
 * first: thousands of rows read again would hold up the first screen.
 */
export const onReturn = (reread: Steps) =>
  on(GlobalActionTypes.ON_APP_FG, function* ({appLaunch}: GlobalActions['ON_APP_FG']) {
    if (appLaunch) yield* call(() => NavigationService.firstScreen);
    if (isSet((yield* select()).auth.userId)) yield* reread();
  });
