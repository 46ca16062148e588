import {registerRootComponent} from 'expo';

import {App} from './src/shell/start/App';

registerRootComponent(App);
