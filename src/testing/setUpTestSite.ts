import {setupConfig} from '#/core/config/setupConfig';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {GlobalActionTypes} from '#/core/store/globalActions';
import type {Id} from '#/core/utils/values';

import {startTestServer, type TestServer} from './startTestServer';
import {startTestStore} from './startTestStore';

export type TestApp = Awaited<ReturnType<typeof startTestStore>>;

type StartOptions = {
  /** Id of the logged-in user; 0 for a visitor. */
  userId?: Id;
  /** Further entries of the storage. */
  stored?: object;
};

type TestSite = TestServer & {
  /** Starts the store with the modules, as when the app is opened again. It is shut down after the test. */
  startApp: (options?: StartOptions) => Promise<TestApp>;
};

/**
 * Starts a test server for each test of a file, and sets up the modules that use it. Logs and warnings are silenced.
 *
 *   const site = setUpTestSite([globalModule, auth, notes]);
 *   it('…', async () => {
 *     site.answer('Note.get', {values: [{id: '5'}]});
 *     const app = await site.startApp();
 */
export const setUpTestSite = (modules: FeatureModule[]): TestSite => {
  const site = {} as TestSite; // Filled before each test.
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
    // A new server for each test: otherwise a late request of the last test could take a response meant for this one.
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
