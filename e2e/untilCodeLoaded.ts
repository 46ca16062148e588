import type {Page} from 'playwright-core';

import {until} from './until';

/** The app fetches the code of pages that may come next, so that they open without a connection. */
export const untilCodeLoaded = (page: Page, ...screens: string[]) =>
  until(async () => {
    const loaded = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name));
    return screens.every((screen) => loaded.some((address) => address.includes(`/${screen}-`)));
  });
