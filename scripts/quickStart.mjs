// What the bundler can't be told about the order in which a browser should get the app's code.
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

/** Chromium then compiles a file while it arrives, not piece by piece while the app starts. Others ignore the line. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';

/**
 * The start file is compiled at once. What several screens share waits until the first screen stands: only the others
 * need it (`src/platform/sharedCode`).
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
