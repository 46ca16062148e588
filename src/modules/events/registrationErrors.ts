import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';

/** They take part already: one person who registers, or some of those whom somebody registers. */
export class AlreadyRegistered extends Error {
  override name = 'AlreadyRegistered';

  constructor(public count = 1) {
    super(`${count} already registered`);
  }
}

/** Those who took part already. */
export const refusalText = (count: number): string =>
  t(count === 1 ? 'events.register.error.oneContactsRegistered' : 'events.register.error.severalContactsRegistered', {
    count,
  });

/** For a form that has been left meanwhile, or stays as it is. */
export const whyNotRegistered = (error: unknown): string =>
  error instanceof AlreadyRegistered ? refusalText(error.count) : siteMessage(error);
