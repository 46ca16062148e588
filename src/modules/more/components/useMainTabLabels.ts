import {shallowEqual} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';

/** The last tab, More, holds no page that the app could start on. */
const selectLabels = () =>
  NavigationService.getTabScreensConfig('main')
    .tabs.slice(0, -1)
    .map(({label}) => label);

/** What the main tabs are called, in their order, as the site and its components have them now. */
export const useMainTabLabels = () => useAppSelector(selectLabels, shallowEqual);
