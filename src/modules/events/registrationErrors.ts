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
