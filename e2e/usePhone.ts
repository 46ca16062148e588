import type {Browser, Page} from 'playwright-core';

import {startDemoSite, type DemoSite, type DemoSiteOptions} from '../demo-site/server';
import {logIn} from './logIn';
import {openBrowser, switchOnPhone, type Phone, type PhoneOptions} from './phone';

type Stage = {
  /** A new site for each test. */
  site: DemoSite;
  /** Replaces the site by another one. */
  startSite: (options: DemoSiteOptions) => Promise<DemoSite>;
  phone: Phone;
  page: Page;
  /** Switches on a phone, without opening the app. */
  switchOn: (options?: PhoneOptions) => Promise<Phone>;
  /** Logs in, which leads to the main tabs. Switches on a phone if none is on. */
  logIn: (login?: string, options?: PhoneOptions) => Promise<Page>;
  /** A visible element by its test id. Covered pages stay in the document and may have elements with the same id. */
  shown: (testID: string) => ReturnType<Page['getByTestId']>;
  text: (words: string | RegExp, options?: {exact: boolean}) => ReturnType<Page['getByText']>;
  press: (testID: string) => Promise<void>;
  type: (testID: string, words: string) => Promise<void>;
  /** Presses a button of the open dialog. */
  answer: (button: string) => Promise<void>;
};

/** Excludes the pages of the other tabs, which are rendered beside the selected one. */
const IN_SIGHT = ':visible:not([role=tablist] + * [inert] *)';

type StageOptions = {site?: DemoSiteOptions; phone?: PhoneOptions};

/**
 * Provides a site and a phone for each test of a file, and closes both after it. A test fails if the app has logged an
 * error.
 *
 *   const stage = usePhone();
 *   it('…', async () => {
 *     const page = await stage.logIn();
 */
export const usePhone = ({site = {}, phone: defaults = {}}: StageOptions = {}): Stage => {
  let isOn = false;
  let browser: Browser;
  const stage = {
    async startSite(options) {
      await stage.site?.close();
      stage.site = await startDemoSite({contacts: 30, ...options});
      return stage.site;
    },
    async switchOn(options) {
      const phone = await switchOnPhone({...defaults, ...options}, browser);
      const switchOff = () => {
        isOn = false;
        return phone.switchOff();
      };
      stage.phone = {...phone, switchOff};
      stage.page = phone.page;
      isOn = true;
      return stage.phone;
    },
    async logIn(login, options) {
      if (!isOn) await stage.switchOn(options);
      await logIn(stage.phone, stage.site, login);
      return stage.page;
    },
    shown: (testID) => stage.page.getByTestId(testID).and(stage.page.locator(IN_SIGHT)),
    text: (words, options) => stage.page.getByText(words, options).and(stage.page.locator(IN_SIGHT)).first(),
    press: (testID) => stage.shown(testID).click(),
    type: (testID, words) => stage.shown(testID).fill(words),
    answer: (button) =>
      stage.page.getByTestId('dialog').last().getByRole('button', {name: button, exact: true}).click(),
  } as Stage;

  beforeAll(async () => {
    browser = await openBrowser();
  });
  afterAll(() => browser.close());
  beforeEach(async () => {
    stage.site = await startDemoSite({site: 'private', contacts: 30, ...site});
  });
  afterEach(async () => {
    const {errors} = stage.phone;
    await stage.phone.switchOff();
    await stage.site.close();
    expect(errors).toEqual([]);
  });
  return stage;
};
