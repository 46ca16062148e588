import type {Page} from 'playwright-core';

import {startDemoSite, type DemoSite, type DemoSiteOptions} from '../demo-site/server';
import {logIn} from './logIn';
import {switchOnPhone, type Phone, type PhoneOptions} from './phone';

type Stage = {
  /** Each test has its own. */
  site: DemoSite;
  /** Another one in its place. */
  startSite: (options: DemoSiteOptions) => Promise<DemoSite>;
  phone: Phone;
  page: Page;
  /** A phone with the app, not yet opened. */
  switchOn: (options?: PhoneOptions) => Promise<Phone>;
  /** To the main tabs, with the phone that is on or a new one. */
  logIn: (login?: string, options?: PhoneOptions) => Promise<Page>;
  /** An element by its test id. Pages that lie below the shown one stay in the document, so only what is seen counts. */
  shown: (testID: string) => ReturnType<Page['getByTestId']>;
  text: (words: string | RegExp, options?: {exact: boolean}) => ReturnType<Page['getByText']>;
  /** Presses it, after a rest: no second press of a hurried finger. */
  press: (testID: string) => Promise<void>;
  type: (testID: string, words: string) => Promise<void>;
  /** Presses a button of the question that is open. */
  answer: (button: string) => Promise<void>;
};

/** The next tab's page is drawn beside the shown one, where nobody can press it. */
const IN_SIGHT = ':visible:not([role=tablist] + * [inert] *)';

type StageOptions = {site?: DemoSiteOptions; phone?: PhoneOptions};

/**
 * A site and a phone for the tests of a file. Both are put away behind it, and a test fails when the app has logged an
 * error.
 *
 *   const stage = usePhone();
 *   it('…', async () => {
 *     const page = await stage.logIn();
 */
export const usePhone = ({site = {}, phone: usual = {}}: StageOptions = {}): Stage => {
  let isOn = false;
  const stage = {
    async startSite(options) {
      await stage.site?.close();
      stage.site = await startDemoSite({contacts: 30, ...options});
      return stage.site;
    },
    async switchOn(options) {
      const phone = await switchOnPhone({...usual, ...options});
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
    async press(testID) {
      await stage.phone.rest();
      await stage.shown(testID).click();
    },
    type: (testID, words) => stage.shown(testID).fill(words),
    answer: (button) =>
      stage.page.getByTestId('dialog').last().getByRole('button', {name: button, exact: true}).click(),
  } as Stage;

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
