import type {SharedCode} from './types';

type Bundler = {__loadBundleAsync?: (path: string) => Promise<void>};

/** The build puts this address into the page's head. Without it, the page has loaded the shared code already. */
const getAddress = () => globalThis.document?.querySelector('link[data-shared-code]')?.getAttribute('href');

export const sharedCode: SharedCode = {
  fetchWithNextScreen: () => {
    const bundler = globalThis as Bundler;
    const load = bundler.__loadBundleAsync;
    const address = getAddress();
    if (!load || !address) return;
    // Loaded files aren't loaded again; failed ones are retried.
    bundler.__loadBundleAsync = async (path) => void (await Promise.all([load(address), load(path)]));
  },
};
