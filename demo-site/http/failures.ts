import type {ServerResponse} from 'node:http';

import {json, page, text, type SiteReply, type SiteRequest} from './exchange';

/** A simulated response. A number is an HTTP status with a page of text. */
type FaultyResponse =
  | 'html' // a web page instead of the data
  | 'half-json' // the first half of the right response
  | 'empty' // status 200 without a body
  | 'nothing' // the connection is cut
  | 'silence' // the connection stays open without a response
  | 'error' // an error reported by the site itself, with `message` and `code`
  | number;

/** Which requests fail, and how. Conditions that are left out match every request. */
export interface Failure {
  entity?: string;
  action?: string;
  /** A part of the address, for requests that name no entity. */
  path?: string;
  answer?: FaultyResponse;
  message?: string;
  code?: string | number;
  delayMs?: number;
  /** The number of requests that it affects: 1 by default, 0 for all until the next reset. */
  times?: number;
  /** Whether the site still handles the request, so that only the response is lost. */
  afterwards?: boolean;
}

const entityOf = ({query, form}: SiteRequest): string | undefined => query.entity ?? form.entityName;
const actionOf = ({query, form}: SiteRequest): string | undefined => query.action ?? form.actionName;

export class FailureList {
  private waiting: {failure: Failure; left: number}[] = [];

  add(failure: Failure): void {
    this.waiting.push({failure, left: failure.times === 0 ? Infinity : (failure.times ?? 1)});
  }

  clear(): void {
    this.waiting = [];
  }

  /** Returns the first one that matches the request, and counts it as used. */
  take(request: SiteRequest): Failure | undefined {
    const found = this.waiting.find(({failure: {entity, action, path}}) => {
      if (entity && entity !== entityOf(request)) return false;
      if (action && action !== actionOf(request)) return false;
      return !path || `${request.path}?${new URLSearchParams(request.query)}`.includes(path);
    });
    if (!found) return undefined;
    found.left -= 1;
    if (found.left <= 0) this.waiting = this.waiting.filter((item) => item !== found);
    return found.failure;
  }
}

/** Returns the response to send instead of the right one, or undefined if the connection itself fails. */
export function failedReply(
  failure: Failure,
  normal: SiteReply | undefined,
  response: ServerResponse,
): SiteReply | undefined {
  const {answer, message = 'Something went wrong on the site.', code = 0} = failure;
  if (typeof answer === 'number') return page(`Error ${answer}`, '<p>The server could not answer.</p>', answer);
  switch (answer) {
    case 'html':
      return page('Down for maintenance', '<p>Please come back in a few minutes.</p>');
    case 'half-json': {
      const whole = String(normal?.body ?? '{"is_error":0,"values":[]}');
      return text(whole.slice(0, Math.ceil(whole.length / 2)), 'application/json');
    }
    case 'empty':
      return text('', 'application/json');
    case 'error':
      return json({is_error: 1, error_message: message, error_code: code});
    case 'nothing':
      response.destroy();
      return undefined;
    case 'silence':
      return undefined;
    default:
      return normal;
  }
}
