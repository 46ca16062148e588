import type {Page} from 'playwright-core';

import {until} from './until';

/** Waits until the app has preloaded the code of these screens, which then open without a connection. */
export const untilCodeLoaded = (page: Page, ...screens: string[]) =>
  until(async () => {
    const loaded = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name));
    return screens.every((screen) => loaded.some((address) => address.includes(`/${screen}-`)));
  });
