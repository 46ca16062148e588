import {renderHook} from '@testing-library/react';

import {dialogs} from '#/platform/dialogs';

import {useAskToLeave} from './useAskToLeave';

test('the question goes when a save that was on its way has ended: there is nothing left to lose', () => {
  jest.spyOn(dialogs, 'alert').mockImplementation();
  const dismissAll = jest.spyOn(dialogs, 'dismissAll').mockImplementation();
  const useQuestion = ({isSaved}: {isSaved: boolean}) => useAskToLeave(jest.fn(), {isSaved});
  const {result, rerender} = renderHook(useQuestion, {initialProps: {isSaved: false}});
  result.current();
  expect(dismissAll).not.toHaveBeenCalled();
  rerender({isSaved: true});
  expect(dismissAll).toHaveBeenCalledTimes(1);
});
