// Writes the browser app to dist/web and the phones' bundles to dist/android and dist/ios.
import {exportApp} from './exportApp.mjs';
import {installPackages} from './setup.mjs';

installPackages();
const isBuilt = ['web', 'android', 'ios'].every((platform) => exportApp(platform));
process.exit(isBuilt ? 0 : 1);
