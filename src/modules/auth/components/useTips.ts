import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {tipAfter, type TooltipStepName} from '#/ui-kit/StartTooltip';

import {Actions} from '../actions';

/** The tips of the first visit: which one is shown, and the ways on. They never come back once they have ended. */
export const useTips = () => {
  const dispatch = useDispatch();
  const showTips = useAppSelector(({auth}) => auth.showTips);
  const [tip, setTip] = useState<TooltipStepName | null>(showTips && AppConfig.auth.showDomain ? 'first' : null);

  const endTips = () => setTip(null);
  const showNextTip = () => setTip(tip && tipAfter[tip]);

  // Said at each visit, not only at the end: a launch without a site clears the storage, and the word of it with it.
  useEffect(() => {
    if (!tip) dispatch(Actions.setHideTips());
  }, [tip, dispatch]);

  return {tip, showNextTip, endTips};
};
