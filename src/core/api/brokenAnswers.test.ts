import {readBytes} from './brokenAnswers';

const read = (text: string, headers: Record<string, string>) =>
  readBytes(new Response(text, {headers}), new AbortController().signal);

test('a packed picture is whole though browsers tell its length only, not that it was packed', async () => {
  const headers = {'Content-Length': '90'};
  expect(await read('.PNG the squares of a code IEND.', headers)).toHaveLength(32);
  await expect(read('.PNG the squares', headers)).rejects.toThrow();
  await expect(read('half a photo', headers)).rejects.toThrow();
});
