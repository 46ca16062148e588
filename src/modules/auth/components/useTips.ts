import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {tipAfter, type TooltipStepName} from '#/ui-kit/tips/StartTooltip';

import {Actions} from '../actions';

/** The current tip of the first visit, and the callbacks that show the next one or end the tips for good. */
export const useTips = () => {
  const dispatch = useDispatch();
  const showTips = useAppSelector(({auth}) => auth.showTips);
  const [tip, setTip] = useState<TooltipStepName | null>(showTips && AppConfig.auth.showDomain ? 'first' : null);

  const endTips = () => setTip(null);
  const showNextTip = () => setTip(tip && tipAfter[tip]);

  // Dispatched at each visit, not only when the tips end: a start without a site clears the storage and this flag.
  useEffect(() => {
    if (!tip) dispatch(Actions.setHideTips());
  }, [tip, dispatch]);

  return {tip, showNextTip, endTips};
};
