import {uk} from '#/translations/uk';

import {setMessages, t, tFeature, type MessageKey} from './t';

afterEach(() => setMessages({}));

test('fills both forms of placeholders and leaves the callers’ own alone', () => {
  expect(t('surveys.surveyDetails.interviewed', {interviewed: 5, count: 12})).toBe('5 of 12 interviewed');
  expect(t('contacts.userProfile.syncAlertSub', {name: '{{name}} $& %{name}'})).toContain('{{name}} $& %{name}');
  expect(t('notificationsRow.message.userCreatedCase')).toBe('%display_name has created case');
});

test('chooses a plural form by the number alone, in Ukrainian too', () => {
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

test('falls back to English for what a language lacks, but not for an empty text', () => {
  setMessages({'common.ok': 'Gut', 'common.cancel': ''});
  expect([t('common.ok'), t('common.cancel'), t('common.done')]).toEqual(['Gut', '', 'Done']);
});

test('says which text or value is missing', () => {
  expect(t('common.nothing' as MessageKey)).toContain('common.nothing');
  expect(t('comments.total', {})).toContain('{{count}}');
});

test('names a feature by what the server calls it', () => {
  expect([tFeature('Events'), tFeature('cases')]).toEqual(['Events', 'Cases']);
});
