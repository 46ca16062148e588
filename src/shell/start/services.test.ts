import {AppStore} from '#/core/store/AppStore';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {appState} from '#/platform/appState';
import {network} from '#/platform/network';

import {Services} from './services';

it('starts the other services and reports the launch even if one fails', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(appState, 'subscribe').mockReturnValue(() => {});
  jest.spyOn(network, 'subscribe').mockImplementation(() => {
    throw new Error('No such service');
  });
  const actions: string[] = [];
  const modules = [{key: 'recorder', reducer: (state = null, {type}: {type: string}) => (actions.push(type), state)}];
  Services.init(new AppStore({modules}).create());
  expect(actions).toContain(GlobalActionTypes.ON_APP_FG);
  expect(logged).toHaveBeenCalledTimes(1);
});
