import {act} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import {contactsConfig} from '#/modules/contacts/config';
import type {Contact} from '#/modules/contacts/types';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {searchConfig} from '../config';
import {reducer} from '../slice';
import SearchModal from './SearchModal';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {search: searchConfig, contacts: contactsConfig}}));

const contacts = Array.from({length: 20}, (_, i): Contact => ({contact_id: String(i), display_name: `Ann ${i}`}));

it('fetches no further page once the text has changed, even after a failure', () => {
  const setTitle = jest.spyOn(NavigationService, 'mergeComponentOptions').mockImplementation();
  const {page, pageActions, dispatch} = openTestPage({search: reducer, contacts: () => ({dataById: {}})}, (id) => (
    <SearchModal componentId={id} />
  ));
  const {onChangeText} = (setTitle.mock.lastCall![1] as any).topBar.title.component.passProps;
  const type = (text: string) => act(() => void onChangeText(text));

  dispatch(Actions.fetchSuccess(page, ' ', contacts, true));
  type('r');
  dispatch(Actions.fetchStarted(page, 'r'), Actions.fetchFailure(page, 'r'));
  type('ro');
  dispatch(Actions.fetchStarted(page, 'ro'));
  type('rosa');
  type('rosa '); // A space at the end doesn't start a new search.
  dispatch(Actions.fetchSuccess(page, 'ro', contacts, true));
  expect(pageActions).toEqual([' ', 'r', 'ro', 'rosa'].map((text) => Actions.fetchRequest(page, text, true)));
});
