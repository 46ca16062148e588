import {render, screen} from '@testing-library/react';

import {Pile} from './Pile';

it('brings whoever comes back to the row that led away', () => {
  const pile = (ids: string[]) => (
    <Pile ids={ids} onDismissed={() => {}}>
      {(id) => <button>{id}</button>}
    </Pile>
  );
  const {rerender} = render(pile(['list']));
  screen.getByText('list').focus();
  rerender(pile(['list', 'record']));
  screen.getByText('record').focus();
  rerender(pile(['list']));
  expect(document.activeElement).toBe(screen.getByText('list'));
});
