import {registerRootComponent} from 'expo';

import {App} from './src/core/start/App';

registerRootComponent(App);
