import {findRegistrantProblem} from './registrant';

test('refuses a name that was typed, but not the same one if the site already has it', () => {
  const person = {firstName: 'J. P.', secondName: 'Lee', email: 'jp@river.example'};
  expect(findRegistrantProblem(person, {firstName: 'J. P.'})).toMatchObject({field: 'firstName'});
  expect(findRegistrantProblem(person, {})).toBeUndefined();
});
