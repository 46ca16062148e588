import type {SharedCode} from './types';

type Bundler = {__loadBundleAsync?: (path: string) => Promise<void>};

/** The build names the file in the page's head. Where it doesn't, the page has loaded the file already. */
const getAddress = () => globalThis.document?.querySelector('link[data-shared-code]')?.getAttribute('href');

export const sharedCode: SharedCode = {
  fetchWithNextScreen: () => {
    const bundler = globalThis as Bundler;
    const load = bundler.__loadBundleAsync;
    const address = getAddress();
    if (!load || !address) return;
    // What was loaded once isn't loaded again; what failed is tried again.
    bundler.__loadBundleAsync = async (path) => void (await Promise.all([load(address), load(path)]));
  },
};
