import {StyleSheet, View} from 'react-native';

import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {useWindowSize} from '#/platform/device';
import {Button} from '#/ui-kit/buttons/Button';
import {StartTooltip, type StartTooltipProps} from '#/ui-kit/tips/StartTooltip';
import {TipArea} from '#/ui-kit/tips/TipArea';

import {SiteField} from './SiteField';
import {DemoLine, SiteIntroduction, type SiteStepProps} from './SiteStep';
import {useLoginHeights} from './useLoginHeights';

type SiteStepWithTipsProps = SiteStepProps & {
  tip: StartTooltipProps['tooltipStep'];
  showNextTip: () => void;
  endTips: () => void;
};

const getTips = (width: number): StartTooltipProps['data'] => ({
  first: {
    title: t('auth.tooltip.first.title', names),
    subtitle: t('auth.tooltip.first.subtitle', names),
    img: 'start-tooltip-1',
    arrowPosition: {left: 10},
  },
  second: {
    title: t('auth.tooltip.second.title'),
    subtitle: t('auth.tooltip.second.subtitle', names).trim(),
    img: 'start-tooltip-2',
    arrowPosition: {right: 8},
  },
  last: {
    title: t('auth.tooltip.last.title'),
    subtitle: t('auth.tooltip.last.subtitle', names),
    img: 'start-tooltip-3',
    arrowPosition: {left: width <= 320 ? '70%' : '83%'},
  },
});

/** The first step with the tips of the first visit. A tap anywhere shows the next tip. */
export const SiteStepWithTips = ({onConnect, onDemo, tip, showNextTip, endTips, ...field}: SiteStepWithTipsProps) => (
  <TipArea onPress={showNextTip} style={[styles.area, {minHeight: useLoginHeights().tips}]}>
    <SiteIntroduction />
    <SiteField {...field} isReadOnly testID="auth.UrlInputWithTooltip" scanTestID="auth.buttScanQRWithTooltip" />
    {tip === 'last' ? (
      <>
        <Button
          primary
          title={t('auth.buttonTitle')}
          onPress={onConnect}
          style={styles.connect}
          testID="auth.buttConfirmWebsiteWithTooltip"
        />
        <DemoLine onDemo={onDemo} />
      </>
    ) : null}
    <View style={styles.card}>
      <StartTooltip
        data={getTips(useWindowSize().width)}
        tooltipStep={tip}
        onPress={showNextTip}
        skipFunc={endTips}
        showStart
        testID={`auth.tooltip.${tip}`}
      />
    </View>
  </TipArea>
);

const styles = StyleSheet.create({
  area: {width: '100%', alignItems: 'center'},
  connect: {width: '90%', marginTop: 24},
  card: {flexGrow: 1, width: '90%', marginTop: 14, marginBottom: 16},
});
