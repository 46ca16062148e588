import {lookUp} from '../lookUp';
import {json, type SiteReply, type SiteRequest} from '../http/exchange';
import type {Mischief} from '../http/mischief';
import type {DemoSite} from '../server';

type Control = (demo: DemoSite, fields: Record<string, string>) => unknown;

const done = {done: true};

/**
 * Under `/_demo/` the site is driven from outside: by browser tests, and by hand. Fields may stand in the address, in a
 * form or in a JSON body.
 */
const CONTROLS: Record<string, Control> = {
  requests: ({requests}) => requests,
  reset: (demo) => {
    demo.reset();
    return done;
  },
  next: (demo, fields) => {
    demo.next(readMischief(fields));
    return done;
  },
  /** The user's key (or everybody's) becomes unknown, as after a change of rights on the site. */
  revoke: ({site}, {login}) => {
    site.revokeKeys(login);
    return done;
  },
  /** Does what a new user waits for: the confirmed e-mail address, the administrator's yes. */
  approve: ({site}, {login = ''}) => {
    const account = site.accountFor(login);
    if (account) account.refusal = undefined;
    return {done: Boolean(account)};
  },
  /** Names another file of `/news/` as the site's feed: the news page lists them. */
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

function readMischief({answer, delayMs, times, afterwards, ...fields}: Record<string, string>): Mischief {
  return {
    ...fields,
    answer: (/^\d+$/.test(answer ?? '') ? Number(answer) : answer) as Mischief['answer'],
    delayMs: Number(delayMs ?? 0),
    times: Number(times ?? 1),
    afterwards: afterwards === 'true' || afterwards === '1',
  };
}
