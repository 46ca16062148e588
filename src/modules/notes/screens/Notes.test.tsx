import {siteWrites} from '#/core/api/siteWrites';
import {setupConfig} from '#/core/config/setupConfig';
import {openTestPage} from '#/core/navigation/openTestPage';

import {Actions} from '../actions';
import {notesConfig} from '../config';
import {reducer} from '../slice';
import Notes from './Notes';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {notes: notesConfig}}));

it('reads the list once more when the user comes back from having written a note', () => {
  const {asked, dispatch, covered} = openTestPage({notes: reducer}, (id) => <Notes componentId={id} contactId="9" />);
  dispatch(Actions.fetchDataSuccess('9', [{id: '1'}], true));
  asked.length = 0;
  covered(() => {
    siteWrites.note();
    dispatch(Actions.fetchOneSuccess('9', {id: '2'}));
    expect(asked).toEqual([]);
  });
  expect(asked).toEqual([Actions.fetchUserNotesSnapshot('9')]);
});
