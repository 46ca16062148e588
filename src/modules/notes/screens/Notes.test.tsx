import {siteWrites} from '#/core/api/siteWrites';
import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {allPages} from '#/core/navigation/layout';
import {RecordGone} from '#/core/store/readRecord';
import {RequestActions} from '#/core/store/requestActions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {notesConfig} from '../config';
import {reducer} from '../slice';
import NoteDetails from './NoteDetails';
import Notes from './Notes';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {notes: notesConfig}}));

it('refreshes the list once when the user returns from writing a note', () => {
  const {pageActions, dispatch, covered} = openTestPage({notes: reducer}, (id) => (
    <Notes componentId={id} contactId="9" />
  ));
  dispatch(Actions.fetchDataSuccess('9', [{id: '1'}], true));
  pageActions.length = 0;
  covered(() => {
    siteWrites.add();
    dispatch(Actions.fetchOneSuccess('9', {id: '2'}));
    expect(pageActions).toEqual([]);
  });
  expect(pageActions).toEqual([Actions.fetchUserNotesSnapshot('9')]);
});

it('closes the page of a deleted note, even if the response was lost', () => {
  const contacts = () => ({dataById: {}});
  const {dispatch, page} = openTestPage({notes: reducer, global, contacts}, (id) => (
    <NoteDetails componentId={id} noteId="1" contactId="9" />
  ));
  const [fetching, deletion] = [Actions.fetchOne('1', '9'), Actions.deleteNoteRequest('1', '9')];
  dispatch(Actions.fetchOneSuccess('9', {id: '1'}), RequestActions.requestSuccess({key: fetching.requestKey}));
  dispatch(RequestActions.requestFailed({key: deletion.requestKey, error: new Error('TIMEOUT_ERROR')}));
  expect(allPages(engine.getLayout())).toContain(page);

  dispatch(Actions.deleteNoteSuccess('1', '9'));
  dispatch(RequestActions.requestFailed({key: fetching.requestKey, error: new RecordGone('API_ERROR')}));
  expect(allPages(engine.getLayout())).not.toContain(page);
});
