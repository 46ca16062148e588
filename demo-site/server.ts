import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';

import {BadRequest, page, readRequest, type SiteReply, type SiteRequest} from './http/exchange';
import {failedReply, FailureList, type Failure} from './http/failures';
import {withOrigin} from './site/address';
import {control} from './site/control';
import {PROFILES, type SiteProfile} from './site/profiles';
import {route} from './site/router';
import {Site} from './site/site';

export interface DemoSiteOptions {
  /** The key of a site in `site/profiles.ts`, by default the one where everything works. */
  site?: string;
  /** Changes to that site, for cases that none of the sites covers. */
  profile?: Partial<SiteProfile>;
  contacts?: number;
  /** By default any free port. */
  port?: number;
  host?: string;
  /** The time around which the organisation's activities and events are placed. */
  now?: Date;
}

export interface DemoSite {
  url: string;
  site: Site;
  /** Every request since the start or the last reset, oldest first. */
  requests: SiteRequest[];
  /** Makes the next matching request fail, wait or get a faulty response. */
  next(failures: Failure): void;
  /** Restores the site's initial state, and clears the requests and the simulated failures. */
  reset(): void;
  close(): Promise<void>;
}

/** Allows the browser app, which is served from another address, to read the responses. */
const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
  'Access-Control-Allow-Headers': 'Quil-App-Name, Cache-Control, Content-Type',
  'Access-Control-Allow-Private-Network': 'true',
  'Access-Control-Max-Age': '600',
};

export async function startDemoSite(options: DemoSiteOptions = {}): Promise<DemoSite> {
  const profile = PROFILES.find(({key}) => key === (options.site ?? 'main'));
  if (!profile) throw new Error(`No such site: ${options.site}`);
  const site = new Site({...profile, ...options.profile}, options.contacts ?? 300, options.now ?? new Date());
  const failures = new FailureList();
  const requests: SiteRequest[] = [];

  const answer = async (message: IncomingMessage, response: ServerResponse): Promise<void> => {
    if (message.method === 'OPTIONS') return send(response, {status: 204, type: 'text/plain', body: ''}, '');
    const request = await readRequest(message);
    const controlled = control(demo, request);
    if (controlled) return send(response, controlled, request.origin);

    requests.push(request);
    const found = failures.take(request);
    if (found?.delayMs) await wait(found.delayMs);
    const isReached = !found?.answer || found.answer === 'half-json' || found.afterwards;
    const normal = isReached ? route(site, request) : undefined;
    const reply = found ? failedReply(found, normal, response) : normal;
    if (reply) send(response, reply, request.origin);
  };

  const server = createServer((message, response) => {
    answer(message, response).catch((error: unknown) => {
      if (!(error instanceof BadRequest)) console.error(error);
      const status = error instanceof BadRequest ? 400 : 500;
      if (!response.headersSent) send(response, page(`Error ${status}`, '', status), '');
    });
  });
  const host = options.host ?? '127.0.0.1';
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, host, resolve);
  });

  const demo: DemoSite = {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    site,
    requests,
    next: (item) => failures.add(item),
    reset: () => {
      site.reset();
      failures.clear();
      requests.length = 0;
    },
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
  return demo;
}

function send(response: ServerResponse, reply: SiteReply, origin: string): void {
  const body = typeof reply.body === 'string' ? withOrigin(reply.body, origin) : reply.body;
  response.writeHead(reply.status, {
    ...CORS,
    ...(reply.type ? {'Content-Type': reply.type} : {}),
    'Content-Length': Buffer.byteLength(body),
    ...reply.headers,
  });
  response.end(body);
}
