import {readBytes} from './incompleteResponses';

const read = (text: string, headers: Record<string, string>) =>
  readBytes(new Response(text, {headers}), new AbortController().signal);

test('a compressed picture counts as complete, although browsers hide that it was compressed', async () => {
  const headers = {'Content-Length': '90'};
  expect(await read('.PNG the squares of a code IEND.', headers)).toHaveLength(32);
  await expect(read('.PNG the squares', headers)).rejects.toThrow();
  await expect(read('half a photo', headers)).rejects.toThrow();
});
