import {useEffect} from 'react';

import {useSendingPage} from '#/core/navigation/unsavedInput';
import {expectMoreTaps} from '#/platform/secondTap';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';

/**
 * Lies over a page while what the user did there is on its way to the site. Nothing below can be pressed, and nothing takes
 * the page away: it is still there when the site refuses, with everything typed.
 */
export const SendingVeil = ({active = false}: {active?: boolean}) => {
  useSendingPage(active);
  // Nervous fingers go on pressing until the page has closed, and would hit the one below.
  useEffect(() => (active ? expectMoreTaps : undefined), [active]);
  return <FullScreenActivityIndicator active={active} />;
};
