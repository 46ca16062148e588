import {shallowEqual} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';

/** Without the last tab, More, since the app can't start on it. */
const selectLabels = () =>
  NavigationService.getTabScreensConfig('main')
    .tabs.slice(0, -1)
    .map(({label}) => label);

/** Returns the labels of the main tabs in order. They depend on the site's settings and enabled components. */
export const useMainTabLabels = () => useAppSelector(selectLabels, shallowEqual);
