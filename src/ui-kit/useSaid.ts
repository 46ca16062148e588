import {useEffect, useRef} from 'react';

import {useIsCovered} from '#/core/navigation/Covered';
import {useScreenVisible} from '#/core/navigation/hooks';
import {speech} from '#/platform/speech';

const useIsInSight = () => {
  const isVisible = useScreenVisible();
  const isCovered = useIsCovered();
  return isVisible && !isCovered;
};

/** Has a screen reader say what has come up, once, as soon as it is in sight. */
export const useSaid = (text: string) => {
  const isInSight = useIsInSight();
  const said = useRef('');
  useEffect(() => {
    if (!isInSight || text === said.current) return;
    said.current = text;
    if (text) speech.say(text);
  }, [text, isInSight]);
};

/** The same for what changes under the user's hands, such as a sum. What stands there at first is found by itself. */
export const useSaidChange = (text: string) => {
  const isInSight = useIsInSight();
  const before = useRef(text);
  useEffect(() => {
    if (isInSight && text && text !== before.current) speech.say(text);
    before.current = text;
  }, [text, isInSight]);
};
