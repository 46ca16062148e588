// Writes the browser app to dist/web and the phones' bundles to dist/android and dist/ios.
import {buildWeb, exportTarget} from './buildWeb.mjs';
import {installPackages} from './setup.mjs';

installPackages();
const ok = buildWeb() && exportTarget('android', 'android') && exportTarget('ios', 'ios');
process.exit(ok ? 0 : 1);
