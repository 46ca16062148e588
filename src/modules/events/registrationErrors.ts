/** They take part already: one person who registers, or some of those whom somebody registers. */
export class AlreadyRegistered extends Error {
  override name = 'AlreadyRegistered';

  constructor(public count = 1) {
    super(`${count} already registered`);
  }
}
