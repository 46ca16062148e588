import {siteWrites, upToDate} from './siteWrites';

it('asks for all parts of a record once more when a write has overtaken one of them', async () => {
  const asked: string[] = [];
  const part = (name: string) =>
    upToDate(async () => {
      asked.push(name);
      await Promise.resolve();
      if (asked.length === 2) siteWrites.note();
      return {};
    });
  await upToDate(() => Promise.all([part('profile'), part('websites')]));
  expect(asked).toEqual(['profile', 'websites', 'profile', 'websites']);
});
