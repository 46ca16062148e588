import {useEffect} from 'react';

import {useSendingPage} from '#/core/navigation/unsavedInput';
import {expectMoreTaps} from '#/platform/secondTap';

import {FullScreenActivityIndicator} from './FullScreenActivityIndicator';

/**
 * Covers a page while the user's input is being sent to the site. Nothing below can be pressed, and the page can't be
 * closed: if the site refuses the input, it is all still there.
 */
export const SubmitOverlay = ({active = false}: {active?: boolean}) => {
  useSendingPage(active);
  // Users may keep tapping until the page has closed, which must not press anything on the page below.
  useEffect(() => (active ? expectMoreTaps : undefined), [active]);
  return <FullScreenActivityIndicator active={active} />;
};
