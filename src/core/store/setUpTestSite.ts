import {startTestServer, type TestServer} from '#/core/api/testServer';
import {setupConfig} from '#/core/config/setupConfig';
import type {Id} from '#/core/utils/values';

import type {FeatureModule} from './FeatureModule';
import {GlobalActionTypes} from './globalActions';
import {startTestStore} from './testStore';

/** An app that a test has started. */
export type TestApp = Awaited<ReturnType<typeof startTestStore>>;

type StartOptions = {
  /** Who stayed logged in; 0 for a visitor. */
  userId?: Id;
  /** What else stands in the storage. */
  stored?: object;
};

type TestSite = TestServer & {
  /** The store with the modules, as an app that is opened again. It ends with the test. */
  startApp: (options?: StartOptions) => Promise<TestApp>;
};

/**
 * A site for each test of a file, and the modules that speak to it, with their settings. The app's warnings stay out of
 * the output.
 *
 *   const site = setUpTestSite([globalModule, auth, notes]);
 *   it('…', async () => {
 *     site.answer('Note.get', {values: [{id: '5'}]});
 *     const app = await site.startApp();
 */
export const setUpTestSite = (modules: FeatureModule[]): TestSite => {
  const site = {} as TestSite; // Filled when a test begins.
  const apps: TestApp[] = [];

  site.startApp = async ({userId = 7, stored = {}} = {}) => {
    const login = {userId, apiKey: userId ? 'key' : '', siteKey: 'key', domain: site.url, cms: 'Drupal', cookies: []};
    const app = await startTestStore({modules, site: site.url, stored: {'auth-data': login, ...stored}});
    apps.push(app);
    return app;
  };

  beforeAll(() => {
    setupConfig({modules: Object.fromEntries(modules.map(({key, config}) => [key, config ?? {}]))});
  });
  beforeEach(async () => {
    // A new one: a request that the last test left on its way would take an answer meant for this one.
    Object.assign(site, await startTestServer());
    for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  });
  afterEach(async () => {
    for (const app of apps.splice(0)) {
      app.dispatch({type: GlobalActionTypes.RESET});
      app.restApi.cancelAll();
    }
    await site.close();
  });
  return site;
};
