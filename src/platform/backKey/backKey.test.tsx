import {fireEvent} from '@testing-library/react';

import {backKey} from './index.web';

it("adds its history entry at the first press, since Safari's Back skips entries made without one", () => {
  const stop = backKey.subscribe(() => true);
  expect(history.state).toBeNull();
  fireEvent.click(document.body);
  expect(history.state).toEqual({isApp: true});
  stop();
});
