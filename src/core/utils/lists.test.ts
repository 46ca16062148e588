import {ApiUtils} from './ApiUtils';
import {RR} from './RR';
import {isSet, sameId} from './values';

test.each([
  ['receive_date desc', 'receive_date', false],
  ['last_name DESC', 'last_name', true],
  ['display_name', 'display_name', true],
])("the server's order is parsed: %s", (text, sortBy, sortAsc) => {
  expect(ApiUtils.parseSortFromString(text)).toEqual({sortBy, sortAsc});
});

test('items are compared by value', () => {
  const list = [1, {id: 2, tags: ['a']}, '3'];
  expect(RR.arrayMinusArray([{id: 2, tags: ['a']}, 1], list)).toEqual(['3']);
  expect(RR.arrayMinusArray([1], undefined)).toEqual([]);
  expect(RR.toggleItem(1, [1, 2, 1])).toEqual([2, 1]);
  expect(RR.toggleItem({id: 3}, [{id: 2}])).toEqual([{id: 2}, {id: 3}]);
  expect(RR.unionAll([2, {id: 1}], [{id: 1}, 2], [3, 3])).toEqual([2, {id: 1}, 3]);
});

test('ids may be texts or numbers, and flags 0 or "0"', () => {
  expect([sameId(5, '5'), sameId(0, '0'), sameId(undefined, undefined), sameId('', '')]).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect([1, '1', true, 'yes'].every(isSet)).toBe(true);
  expect([0, '0', false, '', null, undefined].some(isSet)).toBe(false);
});
