import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Actions} from '#/modules/publicEvents/actions';
import {useWindowSize} from '#/platform/device';
import {StartTooltip, tipAfter, type StartTooltipProps, type TooltipStepName} from '#/ui-kit/tips/StartTooltip';
import {TipArea} from '#/ui-kit/tips/TipArea';

/** Explains the tab on the first visit, one card after the other. A tap anywhere shows the next. */
export const PublicEventsTips = () => {
  const dispatch = useDispatch();
  const isShown = useAppSelector(({publicEvents}) => publicEvents.showEventTips);
  const [step, setStep] = useState<TooltipStepName>('first');
  const {width} = useWindowSize();
  if (!isShown) return null;

  const end = () => dispatch(Actions.setHideEventTips());
  const showNext = () => {
    const next = tipAfter[step];
    if (next) setStep(next);
    else end();
  };
  return (
    <TipArea onPress={showNext} style={styles.layer}>
      {/* Below the tabs that it explains; the last card is right below the top bar. */}
      <View style={[styles.card, {top: step === 'last' ? 10 : 55}]}>
        <StartTooltip
          data={getTips(width)}
          tooltipStep={step}
          onPress={showNext}
          skipFunc={end}
          testID={`publicEvents.tooltip.${step}`}
        />
      </View>
    </TipArea>
  );
};

const getTips = (width: number): StartTooltipProps['data'] => ({
  first: {subtitle: t('events.tooltip.firstSubtitle'), arrowPosition: {left: '20%'}},
  second: {subtitle: t('events.tooltip.secondSubtitle'), arrowPosition: {right: '20%'}},
  last: {
    subtitle: t('events.tooltip.lastSubtitle'),
    arrowPosition: {right: width <= 320 ? '4%' : '2%'},
  },
});

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1000},
  card: {position: 'absolute', left: 15, right: 15},
});
