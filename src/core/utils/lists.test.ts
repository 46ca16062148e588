import {ApiUtils} from './ApiUtils';
import {ReduxUtils} from './ReduxUtils';
import {RR} from './RR';
import {sameId, isSet} from './values';

afterEach(() => jest.restoreAllMocks());

describe('a list of records', () => {
  test("keeps the server's order and skips what has no id, without a word about people", () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const [ann, stray, bob] = [{contact_id: '9', name: 'Ann'}, {name: 'Carol'}, {contact_id: 3, name: 'Bob'}];
    expect(ReduxUtils.normalizeArrayOfEntities([ann, stray, bob], {idField: 'contact_id'})).toEqual({
      ids: ['9', 3],
      entityById: {9: ann, 3: bob},
    });
    expect(warn).toHaveBeenCalledTimes(1);
    expect(warn.mock.calls[0][0]).toMatch(/contact_id/);
    expect(warn.mock.calls[0][0]).not.toMatch(/Carol/);
  });

  test('drops the case from the names of joined fields', () => {
    expect(ReduxUtils.normalizeCaseData([{id: 1, subject: 'old', 'case_id.subject': 'new'}])).toEqual([
      {id: 1, subject: 'new'},
    ]);
  });

  test('is sorted by number', () => {
    const records = {a: {id: 1, weight: '10'}, b: {id: 2, weight: 9}};
    expect(ReduxUtils.sortArrayOfObjsByProp(records, 'weight').ids).toEqual([2, 1]);
    expect(ReduxUtils.sortArrayOfObjsByProp(records, 'weight', true).data).toEqual([records.a, records.b]);
  });

  test.each([
    ['receive_date desc', 'receive_date', false],
    ['last_name DESC', 'last_name', true],
    ['display_name', 'display_name', true],
  ])('is ordered by the server: %s', (text, sortBy, sortAsc) => {
    expect(ApiUtils.parseSortFromString(text)).toEqual({sortBy, sortAsc});
  });
});

test('items are found by value', () => {
  const list = [1, {id: 2, tags: ['a']}, '3'];
  expect(RR.arrayContainsArray([{id: 2, tags: ['a']}, 1], list)).toBe(true);
  expect(RR.arrayContainsArray([3], list)).toBe(false);
  expect(RR.arrayMinusArray([{id: 2, tags: ['a']}, 1], list)).toEqual(['3']);
  expect(RR.arrayMinusArray([1], undefined)).toEqual([]);
  expect(RR.toggleItem(1, [1, 2, 1])).toEqual([2, 1]);
  expect(RR.toggleItem({id: 3}, [{id: 2}])).toEqual([{id: 2}, {id: 3}]);
  expect(RR.ensureItem('3', list as unknown[])).toBe(list);
  expect(RR.ensureItem(3, [1])).toEqual([1, 3]);
  expect(RR.unionAll([2, {id: 1}], [{id: 1}, 2], [3, 3])).toEqual([2, {id: 1}, 3]);
});

test('ids are the same as text and as number, flags as 0 and "0"', () => {
  expect([sameId(5, '5'), sameId(0, '0'), sameId(undefined, undefined), sameId('', '')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect([1, '1', true, 'yes'].every(isSet)).toBe(true);
  expect([0, '0', false, '', null, undefined].some(isSet)).toBe(false);
});
