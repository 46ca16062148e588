import {json, type SiteReply, type SiteRequest} from '../http/exchange';
import type {Failure} from '../http/failures';
import {lookUp} from '../lookUp';
import type {DemoSite} from '../server';

type Control = (demo: DemoSite, fields: Record<string, string>) => unknown;

const done = {done: true};

/**
 * Requests to `/_demo/` control the site, in browser tests or by hand. Fields can be in the address, in a form or in a
 * JSON body.
 */
const CONTROLS: Record<string, Control> = {
  requests: ({requests}) => requests,
  reset: (demo) => {
    demo.reset();
    return done;
  },
  next: (demo, fields) => {
    demo.next(readFailure(fields));
    return done;
  },
  /** Makes the key of one user, or of all, invalid, as after a change of permissions on the site. */
  revoke: ({site}, {login}) => {
    site.revokeKeys(login);
    return done;
  },
  /** Confirms a new user, like a verified e-mail address or an administrator's approval. */
  approve: ({site}, {login = ''}) => {
    const account = site.accountFor(login);
    if (account) account.refusal = undefined;
    return {done: Boolean(account)};
  },
  /** Makes another file under `/news/` the site's feed. The page at `/news/` lists them. */
  feed: ({site}, {file = 'rss.xml'}) => {
    site.feed = file;
    return done;
  },
  'expire-sms': ({site}) => {
    for (const code of site.smsCodes.values()) code.expires = 0;
    return done;
  },
};

export function control(demo: DemoSite, request: SiteRequest): SiteReply | undefined {
  const [, name] = /^\/_demo\/(.+)$/.exec(request.path) ?? [];
  if (!name) return undefined;
  const run = lookUp(CONTROLS, name);
  return run ? json(run(demo, {...request.query, ...request.form})) : json({error: `No such control: ${name}`}, 404);
}

function readFailure({answer, delayMs, times, afterwards, ...fields}: Record<string, string>): Failure {
  return {
    ...fields,
    answer: (/^\d+$/.test(answer ?? '') ? Number(answer) : answer) as Failure['answer'],
    delayMs: Number(delayMs ?? 0),
    times: Number(times ?? 1),
    afterwards: afterwards === 'true' || afterwards === '1',
  };
}
