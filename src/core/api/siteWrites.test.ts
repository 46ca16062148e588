import {siteWrites, upToDate} from './siteWrites';

it('fetches all parts of a record again if a write has ended meanwhile', async () => {
  const read = (delay: number) =>
    upToDate(async () => {
      const before = siteWrites.count();
      await new Promise((resolve) => setTimeout(resolve, delay));
      return {before};
    });
  setTimeout(siteWrites.add, 20);
  const parts = await upToDate(() => Promise.all([read(5), read(40)]));
  expect(parts).toEqual([{before: 1}, {before: 1}]);
});
