import {resolve} from 'node:path';
import {chromium, type Browser, type BrowserContextOptions, type Page} from 'playwright-core';

import {findChromium, missingChromium} from '../scripts/findChromium.cjs';
import {serveFolder} from './staticServer';

/** Folder of the built app, or of another build named by `APP_FOLDER`. */
export const builtApp = resolve(process.env.APP_FOLDER ?? 'dist/web');

declare global {
  interface Window {
    /** The browser's stand-ins for a phone's features: see src/platform/standIn.ts. */
    fernhopPlatform: any;
  }
}

export type PhoneOptions = {
  os?: 'android' | 'ios';
  width?: number;
  height?: number;
  /** The phone's language. */
  locale?: string;
  /** Command-line arguments for the browser, such as a video file for the camera. */
  browserArguments?: string[];
} & Pick<BrowserContextOptions, 'permissions' | 'timezoneId'>;

/** A phone for a test: the built app in a browser of a phone's size. */
export type Phone = {
  page: Page;
  /** Errors that the app has logged or thrown since the phone was switched on. */
  errors: string[];
  /** Opens the app, or opens it again with everything it has stored. */
  open: () => Promise<void>;
  /** Hides the app and shows it again, as when the user switches to another app and back. */
  toBackground: () => Promise<void>;
  toForeground: () => Promise<void>;
  /** Waits by a timer in the page, so that the app gets as much done on a busy machine. */
  wait: (ms: number) => Promise<void>;
  /** Presses the browser's Back, once the app has handled the previous one. */
  pressBack: () => Promise<void>;
  setOnline: (isOnline: boolean) => Promise<void>;
  switchOff: () => Promise<void>;
};

const setVisibility = (page: Page, state: 'visible' | 'hidden') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', {value, configurable: true});
    Object.defineProperty(document, 'hidden', {value: value === 'hidden', configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

export const openBrowser = (browserArguments: string[] = []) => {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(missingChromium);
  return chromium.launch({
    executablePath,
    args: ['--disable-background-networking', '--disable-component-update', ...browserArguments],
  });
};

/** Uses the given browser, unless the phone needs arguments of its own. */
export const switchOnPhone = async (options: PhoneOptions = {}, shared?: Browser): Promise<Phone> => {
  const {os = 'android', width = 390, height = 844, locale = 'en-US', browserArguments = []} = options;
  const {permissions, timezoneId} = options;
  const server = await serveFolder(builtApp);
  const browser = shared && !browserArguments.length ? shared : await openBrowser(browserArguments);
  const context = await browser.newContext({
    viewport: {width, height},
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
    locale,
    permissions,
    timezoneId,
  });
  await context.addInitScript({path: 'phones/likeHermes.js'});
  const page = await context.newPage();
  page.setDefaultTimeout(20_000);
  const errors: string[] = [];
  let wasOffline = false;
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    // Ignore errors that tests cause on purpose: failed requests, and a screen's code that couldn't be loaded offline.
    const isAskedFor = (text: string) =>
      text.startsWith('Failed to load resource') || (wasOffline && text.includes('AsyncRequireError'));
    if (message.type() === 'error' && !isAskedFor(message.text())) errors.push(message.text());
  });

  return {
    page,
    errors,
    open: async () => void (await page.goto(`${server.url}/${os === 'ios' ? '?os=ios' : ''}`)),
    toBackground: () => setVisibility(page, 'hidden'),
    toForeground: () => setVisibility(page, 'visible'),
    wait: (ms) => page.evaluate((time) => new Promise((resolve) => setTimeout(resolve, time)), ms),
    pressBack: async () => {
      await page.waitForFunction(() => history.state?.isApp);
      await page.goBack();
    },
    setOnline: (isOnline) => {
      wasOffline ||= !isOnline;
      return context.setOffline(!isOnline);
    },
    switchOff: async () => {
      await context.close();
      if (browser !== shared) await browser.close();
      await server.close();
    },
  };
};
