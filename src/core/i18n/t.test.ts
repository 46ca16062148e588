import {uk} from '#/translations/uk';

import {setMessages, t, tFeature, type MessageKey} from './t';

afterEach(() => setMessages({}));

test('fills in both kinds of placeholders, but not those inside the values', () => {
  expect(t('surveys.surveyDetails.interviewed', {interviewed: 5, count: 12})).toBe('5 of 12 interviewed');
  expect(t('contacts.userProfile.syncAlertSub', {name: '{{name}} $& %{name}'})).toContain('{{name}} $& %{name}');
  expect(t('notificationsRow.message.userCreatedCase')).toBe('%display_name has created case');
});

test('chooses the plural form by the number alone, even in Ukrainian', () => {
  setMessages(uk);
  expect([0, 1, 2, 5, 21, '1'].map((count) => t('comments.total', {count}))).toEqual([
    'Немає коментарів',
    '1 коментар',
    '2 коментарі',
    '5 коментарі',
    '21 коментарі',
    '1 коментар',
  ]);
  setMessages({});
  expect(t('comments.showPrevious', {count: 0})).toBe('Show 0 previous comments');
});

test('falls back to English for missing texts, but not for empty ones', () => {
  setMessages({'common.ok': 'Gut', 'common.cancel': ''});
  expect([t('common.ok'), t('common.cancel'), t('common.done')]).toEqual(['Gut', '', 'Done']);
});

test('names a missing text or value', () => {
  expect(t('common.nothing' as MessageKey)).toContain('common.nothing');
  expect(t('comments.total', {})).toContain('{{count}}');
});

test("translates the server's names of features", () => {
  expect([tFeature('Events'), tFeature('cases')]).toEqual(['Events', 'Cases']);
});
