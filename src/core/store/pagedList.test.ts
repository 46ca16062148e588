import {idsOf, withPage, withReread} from './pagedList';

const numbered = (from: number, to: number) => Array.from({length: to - from + 1}, (_, i) => String(from + i));

test('ids are text, each once; rows without one are left out', () => {
  const rows = [{id: 5}, {id: '7'}, {id: ''}, {}, {id: null}, {id: '5'}, {id: 0}];
  expect(idsOf(rows)).toEqual(['5', '7', '0']);
});

test.each([
  ['the first page replaces what is held', ['1', '2'], ['8', '9'], {reset: true, rowCount: 2}, ['8', '9'], true],
  [
    'a full page may have others behind it',
    ['1'],
    ['2', '3', '4'],
    {reset: false, rowCount: 3},
    ['1', '2', '3', '4'],
    false,
  ],
  [
    'rows that moved to the next page stay where they are',
    ['1', '2'],
    ['2', '3'],
    {reset: false, rowCount: 3},
    ['1', '2', '3'],
    false,
  ],
  ['rows without an id count for the size', [], ['1'], {reset: false, rowCount: 3}, ['1'], false],
])('%s', (_, held, page, {reset, rowCount}, ids, isLastPage) => {
  expect(withPage(held, page, {reset, rowCount, limit: 3})).toEqual({ids, isLastPage});
});

describe('after the held part was read again', () => {
  const held = {ids: numbered(1, 20), isLastPage: true};
  const asked = {requestedCount: 21, rowCount: 21};

  test('one row more than held stays, and may have others behind it', () => {
    expect(withReread(held, numbered(0, 20), asked)).toEqual({ids: numbered(0, 20), isLastPage: false});
  });

  test('a row that came twice is no sign of the end', () => {
    expect(withReread(held, numbered(1, 20), asked).isLastPage).toBe(false);
  });

  test('fewer rows are all there are', () => {
    const fewer = {...asked, rowCount: 15};
    expect(withReread(held, numbered(3, 17), fewer)).toEqual({ids: numbered(3, 17), isLastPage: true});
  });

  test('a page that came meanwhile stays, and the row between them too', () => {
    const longer = {ids: numbered(1, 35), isLastPage: true};
    // On the site row 1 has gone, so what was asked for ends with row 22.
    expect(withReread(longer, numbered(2, 22), asked)).toEqual({ids: numbered(2, 35), isLastPage: true});
  });
});
