import {choiceText, withChoice, type Choice} from './choice';

const list = {ids: ['1', '2'], isLastPage: true, isFetching: false};
const women = {filter: {name: 'Ann', tags: ['3']}, order: 'name asc'};
const men: Choice = {filter: {name: 'Tom', tags: ['3']}, order: 'name asc'};
const backwards = {...women, order: 'name desc'};

test.each([
  ['fetched with the chosen filter and order are shown', {}, women, true, false],
  [
    'fetched with the chosen filter and order stay while they are fetched again',
    {isFetching: true},
    women,
    true,
    false,
  ],
  [
    'are shown even if the stored filter has its fields in another order',
    {},
    {order: 'name asc', filter: {tags: ['3'], name: 'Ann'}},
    true,
    false,
  ],
  ['fetched with another filter are hidden', {}, men, false, true],
  ['in another order are hidden while the new order is fetched', {isFetching: true}, backwards, false, true],
  ["in another order are shown if the new order couldn't be fetched", {}, backwards, true, true],
])('rows %s', (_, changes, choice, areShown, isOutdated) => {
  const shown = withChoice({...list, ...changes}, choice, choiceText(women));
  expect(shown).toMatchObject({ids: areShown ? list.ids : [], isOutdated, isLastPage: !isOutdated});
});

test('a list that was never fetched is not outdated', () => {
  expect(withChoice(list, men, '').isOutdated).toBe(false);
});
