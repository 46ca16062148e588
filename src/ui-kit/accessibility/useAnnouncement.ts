import {useEffect, useRef} from 'react';

import {useIsCovered} from '#/core/navigation/Covered';
import {useScreenVisible} from '#/core/navigation/hooks';
import {speech} from '#/platform/speech';

const useIsInSight = () => {
  const isVisible = useScreenVisible();
  const isCovered = useIsCovered();
  return isVisible && !isCovered;
};

/** Makes screen readers announce a text once, as soon as it is visible. */
export const useAnnouncement = (text: string) => {
  const isInSight = useIsInSight();
  const said = useRef('');
  useEffect(() => {
    if (!isInSight || text === said.current) return;
    said.current = text;
    if (text) speech.say(text);
  }, [text, isInSight]);
};

/** Makes screen readers announce a text whenever it changes, such as a total, but not its initial value. */
export const useChangeAnnouncement = (text: string) => {
  const isInSight = useIsInSight();
  const before = useRef(text);
  useEffect(() => {
    if (isInSight && text && text !== before.current) speech.say(text);
    before.current = text;
  }, [text, isInSight]);
};
