import {registerRootComponent} from 'expo';

/* eslint-disable @typescript-eslint/no-require-imports -- only one of the two may be loaded */
// The kit's page for developers stands in the app's place; a build of the product leaves it out.
if (process.env.EXPO_PUBLIC_KIT) {
  registerRootComponent(require('./src/ui-kit/page').KitPage);
} else {
  registerRootComponent(require('./src/core/start/App').App);
}
