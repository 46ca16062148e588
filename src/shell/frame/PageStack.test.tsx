import {render, screen} from '@testing-library/react';

import {PageStack} from './PageStack';

it('returns the focus to the row that opened the page', () => {
  const stack = (ids: string[]) => (
    <PageStack ids={ids} onDismissed={() => {}}>
      {(id) => <button>{id}</button>}
    </PageStack>
  );
  const {rerender} = render(stack(['list']));
  screen.getByText('list').focus();
  rerender(stack(['list', 'record']));
  screen.getByText('record').focus();
  rerender(stack(['list']));
  expect(document.activeElement).toBe(screen.getByText('list'));
});
