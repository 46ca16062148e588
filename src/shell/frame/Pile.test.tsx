import {render, screen} from '@testing-library/react';

import {PageStack} from './PageStack';

it('returns the focus to the row that opened the page', () => {
  const pile = (ids: string[]) => (
    <PageStack ids={ids} onDismissed={() => {}}>
      {(id) => <button>{id}</button>}
    </PageStack>
  );
  const {rerender} = render(pile(['list']));
  screen.getByText('list').focus();
  rerender(pile(['list', 'record']));
  screen.getByText('record').focus();
  rerender(pile(['list']));
  expect(document.activeElement).toBe(screen.getByText('list'));
});
