import {resolve} from 'node:path';
import {chromium, type Browser, type BrowserContextOptions, type Page} from 'playwright-core';

import {serveFolder} from './staticServer';

/** The app as it was built last, or the build in another folder. */
export const builtApp = resolve(process.env.APP_FOLDER ?? 'dist/web');

declare global {
  interface Window {
    /** What a browser keeps in place of the phone's own: see src/platform/standIn.ts. */
    fernhopPlatform: any;
    letSecondsPass: (...clocks: {now: () => number}[]) => void;
  }
}

export type PhoneOptions = {
  os?: 'android' | 'ios';
  width?: number;
  height?: number;
  /** The phone's language. */
  locale?: string;
  /** What the browser is started with, such as a picture file for a camera. */
  browserArguments?: string[];
} & Pick<BrowserContextOptions, 'permissions' | 'timezoneId'>;

/** A phone for a test file: the built app in a browser of a phone's size. */
export type Phone = {
  page: Page;
  /** Errors that the app has logged or thrown since the phone was switched on. */
  errors: string[];
  /** Opens the app, or opens it again with everything it has stored. */
  open: () => Promise<void>;
  /** The app goes out of sight and comes back, as when another app is in front. */
  toBackground: () => Promise<void>;
  toForeground: () => Promise<void>;
  /** Lets three seconds pass for the app, in no time: a page that follows sooner counts as a slip. */
  rest: () => Promise<void>;
  /** Waits by the page's own clock: it does as much in that time on a busy machine. */
  wait: (ms: number) => Promise<void>;
  /** The browser's Back, as soon as the app has dealt with the last one. */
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

/** No click comes too soon after the last one: a finger in a hurry taps by `page.touchscreen`. */
const pauseBeforeClicks = () => {
  window.letSecondsPass = (...clocks) => {
    for (const clock of clocks) {
      const now = clock.now.bind(clock);
      clock.now = () => now() + 3000;
    }
  };
  addEventListener(
    'pointerdown',
    ({pointerType}) => pointerType === 'mouse' && window.letSecondsPass(performance),
    true,
  );
};

export const switchOnPhone = async (options: PhoneOptions = {}): Promise<Phone> => {
  const {os = 'android', width = 390, height = 844, locale = 'en-US', browserArguments = []} = options;
  const {permissions, timezoneId} = options;
  const server = await serveFolder(builtApp);
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--disable-background-networking', '--disable-component-update', ...browserArguments],
  });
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
  await context.addInitScript(pauseBeforeClicks);
  const page = await context.newPage();
  page.setDefaultTimeout(20_000);
  const errors: string[] = [];
  let wasOffline = false;
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    // A refused or failed request is the browser's own line about what the test asked for, and so is a tab whose code was
    // still on its way when the connection went.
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
    rest: () => page.evaluate(() => window.letSecondsPass(Date, performance)),
    wait: (ms) => page.evaluate((time) => new Promise((end) => setTimeout(end, time)), ms),
    pressBack: async () => {
      await page.waitForFunction(() => history.state?.isApp);
      await page.goBack();
    },
    setOnline: (isOnline) => {
      wasOffline ||= !isOnline;
      return context.setOffline(!isOnline);
    },
    switchOff: async () => {
      await browser.close();
      await server.close();
    },
  };
};
