import {choiceText, withChoice, type Choice} from './choice';

const list = {ids: ['1', '2'], isLastPage: true, isFetching: false};
const women = {filter: {name: 'Ann', tags: ['3']}, order: 'name asc'};
const men: Choice = {filter: {name: 'Tom', tags: ['3']}, order: 'name asc'};
const backwards = {...women, order: 'name desc'};

test.each([
  ['with the same choice', {}, women, true, false],
  ['with the same choice, which are read again', {isFetching: true}, women, true, false],
  ['with the same one as it was stored', {}, {order: 'name asc', filter: {tags: ['3'], name: 'Ann'}}, true, false],
  ['with another filter, read or not', {}, men, false, true],
  ['with another order that is being read', {isFetching: true}, backwards, false, true],
  ['with another order that couldn’t be read', {}, backwards, true, true],
])('rows %s', (_, changes, choice, areShown, isOutdated) => {
  const shown = withChoice({...list, ...changes}, choice, choiceText(women));
  expect(shown).toMatchObject({ids: areShown ? list.ids : [], isOutdated, isLastPage: !isOutdated});
});

test('a list that was never fetched is not outdated', () => {
  expect(withChoice(list, men, '').isOutdated).toBe(false);
});
