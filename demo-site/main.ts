import {parseArgs} from 'node:util';

import {startDemoSite, type DemoSite} from './server';
import {ACCOUNT_CASES, PASSWORD} from './site/accounts';
import {PROFILES} from './site/profiles';

const {values} = parseArgs({
  options: {
    port: {type: 'string', default: '8090'},
    contacts: {type: 'string', default: '300'},
    // 0.0.0.0 allows access by phones in the same network.
    host: {type: 'string', default: '127.0.0.1'},
  },
});

const first = Number(values.port);
const contacts = Number(values.contacts);

/** Only the first site, for trying out the app, has all contacts. The others show what a site's address can lead to. */
const startSite = (i: number): Promise<DemoSite> =>
  startDemoSite({
    site: PROFILES[i].key,
    port: first === 0 ? 0 : first + i,
    host: values.host,
    contacts: i === 0 ? contacts : Math.min(contacts, 60),
  });

/** Only the first site has to start. The others are left out if their port is taken. */
async function startAll(): Promise<DemoSite[]> {
  const main = await startSite(0);
  const others = await Promise.allSettled(PROFILES.slice(1).map((_, i) => startSite(i + 1)));
  return [main, ...others.flatMap((other) => (other.status === 'fulfilled' ? [other.value] : []))];
}

function introduce(sites: DemoSite[]): void {
  const all = sites.map(({url, site}) => ({port: Number(new URL(url).port), profile: site.profile}));
  for (const {site} of sites) site.neighbours = all.filter(({profile}) => profile !== site.profile);

  console.log('Quillery sites to try the app with:\n');
  sites.forEach(({url, site}) => console.log(`  ${url}  ${site.profile.name}: ${site.profile.about}`));
  console.log(`\nLogins, all with the password ${PASSWORD}:\n`);
  ACCOUNT_CASES.forEach(({login, about}) => console.log(`  ${login.padEnd(10)}${about}`));
}

startAll().then(introduce, (error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${first} is taken. Choose another with --port.` : error);
  process.exit(1);
});
