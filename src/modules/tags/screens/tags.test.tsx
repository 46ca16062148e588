import {act, fireEvent, screen} from '@testing-library/react';

import {siteWrites} from '#/core/api/siteWrites';
import {RequestActions} from '#/core/store/requestActions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {reducer as tags} from '../slice';
import AddTags from './AddTags';
import Tags from './Tags';

jest.useFakeTimers();

it("doesn't offer a tag that is being added", () => {
  const {dispatch} = openTestPage({tags, global}, (id) => (
    <AddTags componentId={id} contactId="9" groupKey="tag_tree" />
  ));
  const named = (id: string, name: string) => ({id, name, is_selectable: '1', is_tag_checked: '0'});
  dispatch(
    Actions.fetchTagsByContactSuccess('9', {tag_tree: [named('1', 'Music'), named('2', 'First aid')]}),
    RequestActions.requestInProgress({key: Actions.updateTag('9', '1', true).requestKey}),
  );
  expect(screen.getAllByRole('checkbox').map(({textContent}) => textContent)).toEqual(['First aid']);
});

it("says when the tags couldn't be fetched, and tries again", () => {
  const {pageActions, dispatch} = openTestPage({tags, global}, (id) => (
    <AddTags componentId={id} contactId="9" groupKey="tag_tree" />
  ));
  const fetching = Actions.getTagsByContact('9');
  dispatch(RequestActions.requestFailed({key: fetching.requestKey, error: new Error('No connection')}));
  fireEvent.click(screen.getByText('Retry'));
  expect(pageActions).toEqual([fetching]);
});

it("fetches a contact's tags only once after several were added in parallel", async () => {
  const {pageActions, dispatch} = openTestPage({tags, global}, (id) => <Tags componentId={id} contactId="9" />);
  const ends: (() => void)[] = [];
  const writes = [1, 2, 3].map(() => siteWrites.sending(() => new Promise<void>((resolve) => ends.push(resolve))));
  pageActions.length = 0;
  for (const [index, write] of writes.entries()) {
    ends[index]();
    await act(() => write);
    dispatch(Actions.updateTagSuccess('9', String(index), true));
  }
  expect(pageActions).toEqual([Actions.getTagsByContact('9')]);
});
