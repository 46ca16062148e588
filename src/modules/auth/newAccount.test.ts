import {cleanAccount, findAccountErrors, type NewAccount} from './newAccount';

const good: NewAccount = {
  username: 'john.doe',
  password: 'Long enough 1',
  passwordConf: 'Long enough 1',
  firstName: 'Jean-Luc',
  lastName: "O'Neil",
  email: 'john@example.org',
};
const requirements = {
  min_username_length: 3,
  max_username_length: '20',
  min_password_length: 8,
  max_password_length: 30,
};
const errorsOf = (changes: Partial<NewAccount>) => findAccountErrors({...good, ...changes}, requirements);

test('a valid account passes, with names in any script', () => {
  expect(errorsOf({})).toEqual({});
  expect(errorsOf({firstName: 'Зоряна', lastName: 'Müller-Łęcki'})).toEqual({});
});

test.each<[keyof NewAccount, string[], string[], string]>([
  [
    'firstName',
    ['Anne', 'Mary Ann'],
    ['Anne-', '-Anne', 'Jean--Luc', 'Jean -Luc', 'R2', 'a_b', '₴'],
    'The first name is not valid',
  ],
  ['lastName', ['Ng', 'García López'], ['St. John', 'x@y', 'a[b]', 'a\\b'], 'The last name is not valid'],
  [
    'username',
    ['john-doe', 'john_doe', 'j0hn'],
    ['.john', 'john_', 'john..doe', 'john__doe', 'jo hn', 'jöhn?'],
    'Username is not valid',
  ],
  [
    'email',
    ['jo@x.com', 'ann@riverbend.info', 'first.middle.last@abc.co.uk', "pat.o'neil+fair@ab-c.org"],
    ['ann@example', 'ann@a..bc.org', 'ann@-a.org', 'ann@x.c', 'a..b@x.com', '.ann@x.com', 'ann@x@y.com', 'jörg@x.com'],
    'This e-mail address is not valid',
  ],
])('%s: accepts %j, refuses %j', (field, right, wrong, message) => {
  for (const value of right) expect(errorsOf({[field]: value})).toEqual({});
  for (const value of wrong) expect([value, errorsOf({[field]: value})]).toEqual([value, {[field]: message}]);
});

test('lengths follow the rules that the site sent', () => {
  expect(errorsOf({username: 'jo'})).toEqual({username: 'Username minimal length is 3'});
  expect(errorsOf({username: 'j'.repeat(21)})).toEqual({username: 'Username max length is 20'});
  expect(errorsOf({password: '1234567', passwordConf: '1234567'})).toEqual({
    password: 'Password minimal length is 8',
  });
  expect(
    findAccountErrors({...good, username: 'j', password: '1', passwordConf: '1'}, {max_password_length: null}),
  ).toEqual({});
});

test('each empty field is reported', () => {
  const empty = {username: '', password: '', passwordConf: '', firstName: '', lastName: ''};
  const message = 'This field is required';
  expect(errorsOf(empty)).toEqual({
    username: message,
    password: message,
    passwordConf: message,
    firstName: message,
    lastName: message,
  });
});

test("accidental spaces are removed, except from the password's confirmation", () => {
  const typed = {
    ...good,
    username: ' john ',
    email: ' john @example.org',
    password: 'two  blanks',
    passwordConf: 'two  blanks',
  };
  const cleaned = cleanAccount(typed);
  expect(cleaned).toEqual({...typed, username: 'john', email: 'john@example.org', password: 'two blanks'});
  expect(findAccountErrors(cleaned)).toEqual({passwordConf: 'Passwords do not match'});
});
