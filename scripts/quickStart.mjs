// Changes how browsers load the app's code, for which the bundler has no settings.
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

/** Makes Chromium compile a file while downloading it, not function by function during the start. Others ignore it. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/**
 * Has the start file compiled at once, and defers the code that several screens share until the first screen is shown,
 * which doesn't need it (see `src/platform/sharedCode`).
 */
export const quickenStart = (folder) => {
  const pagePath = join(folder, 'index.html');
  const page = readFileSync(pagePath, 'utf8');

  const [, start] = page.match(/<script src="\/([^"]*\/index-[^"]*)" defer>/) ?? [];
  if (start) writeFileSync(join(folder, start), COMPILE_AT_ONCE + readFileSync(join(folder, start), 'utf8'));

  const shared = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const [script, address] = page.match(shared) ?? [];
  if (!script) return;
  const link = `<link rel="preload" as="script" fetchpriority="low" data-shared-code href="${address}" />`;
  writeFileSync(pagePath, page.replace(script, '').replace('</head>', `${link}</head>`));
};
