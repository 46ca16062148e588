import {idsOf, withPage, withRefetched} from './pagedList';

const numbered = (from: number, to: number) => Array.from({length: to - from + 1}, (_, i) => String(from + i));

test('ids are unique texts, and rows without one are left out', () => {
  const rows = [{id: 5}, {id: '7'}, {id: ''}, {}, {id: null}, {id: '5'}, {id: 0}];
  expect(idsOf(rows)).toEqual(['5', '7', '0']);
});

test.each([
  ['the first page replaces the previous rows', ['1', '2'], ['8', '9'], {reset: true, rowCount: 2}, ['8', '9'], true],
  [
    'a full page may be followed by others',
    ['1'],
    ['2', '3', '4'],
    {reset: false, rowCount: 3},
    ['1', '2', '3', '4'],
    false,
  ],
  ['a short page is the last one', ['1', '2'], ['3'], {reset: false, rowCount: 1}, ['1', '2', '3'], true],
  ['rows without an id count towards the size of a page', [], ['1'], {reset: false, rowCount: 3}, ['1'], false],
])('%s', (_, loaded, page, {reset, rowCount}, ids, isLastPage) => {
  expect(withPage(loaded, page, {reset, rowCount, limit: 3})).toEqual({ids, isLastPage});
});

describe('after a refresh', () => {
  const loaded = {ids: numbered(1, 20), isLastPage: true};
  const options = {requestedCount: 21, rowCount: 21};

  test.each([
    ['removes no other from a complete list', true, numbered(0, 20)],
    ["doesn't make an incomplete list longer", false, numbered(0, 19)],
  ])('a new entry %s', (_, isLastPage, ids) => {
    expect(withRefetched({...loaded, isLastPage}, numbered(0, 20), options)).toEqual({ids, isLastPage: false});
  });

  test("a duplicate row doesn't mean that the end was reached", () => {
    expect(withRefetched(loaded, numbered(1, 20), options).isLastPage).toBe(false);
  });

  test('fewer rows than requested mean that the end was reached', () => {
    const fewer = {...options, rowCount: 15};
    expect(withRefetched(loaded, numbered(3, 17), fewer)).toEqual({ids: numbered(3, 17), isLastPage: true});
  });
});
