import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useScreenVisible} from '#/core/navigation/hooks';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useWindowSize} from '#/platform/device';
import {useChangeAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {Swing} from '#/ui-kit/animation/Swing';
import {TransitionView} from '#/ui-kit/animation/Transition';
import {Text} from '#/ui-kit/Text';

type NetworkActivityBarProps = {
  /** Whether a request is running. */
  active?: boolean;
  /** Cover the content instead of moving it down. With `progress`, all but the offline strip, which stays for long. */
  absolutePosition?: boolean | 'progress';
  /** Called when the connection is back, to fetch data again. A covered page waits until it is visible. */
  onConnectionAvailable?: () => void;
};

const heights = {nothing: 0, progress: 5, offline: 24};
const SLIDE_TIME = 300;

/** The thin bar at the top of a list while something is loading or the phone is offline. */
export const NetworkActivityBar = (props: NetworkActivityBarProps) => {
  const {active = false, absolutePosition = false, onConnectionAvailable} = props;
  const isOffline = useAppSelector(({global}) => global.connectionType === 'none');
  const wanted = isOffline ? 'offline' : active ? 'progress' : 'nothing';

  const [shown, setShown] = useState<keyof typeof heights>(wanted);
  // A higher state is shown at once, a lower one when the bar has shrunk to its height.
  if (heights[wanted] > heights[shown]) setShown(wanted);

  const isAbove = absolutePosition === 'progress' ? shown !== 'offline' : absolutePosition;

  const {width} = useWindowSize();
  useChangeAnnouncement(isOffline ? t('networkActivity.offline') : '');
  const isVisible = useScreenVisible();
  const wasOffline = useRef(false);
  const onReconnected = useEffectEvent(() => onConnectionAvailable?.());
  useEffect(() => {
    if (isOffline) wasOffline.current = true;
    if (isOffline || !isVisible || !wasOffline.current) return;
    wasOffline.current = false;
    onReconnected();
  }, [isOffline, isVisible]);

  return (
    <TransitionView
      style={[styles.bar, isAbove && styles.above]}
      to={{height: heights[wanted]}}
      duration={SLIDE_TIME}
      easing={wanted === 'nothing' ? 'ease-out' : 'ease-in'}
      onEnd={() => setShown(wanted)}
    >
      {shown === 'offline' ? (
        <View style={styles.offline}>
          <Text style={styles.offlineText}>{t('networkActivity.offline')}</Text>
        </View>
      ) : null}
      {shown === 'progress' ? (
        <View accessibilityRole="progressbar" aria-busy style={styles.progress}>
          <Swing property="translateX" from={-width / 6} to={(width * 5) / 6} duration={2000} style={styles.stripe} />
        </View>
      ) : null}
    </TransitionView>
  );
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  bar: {width: '100%', overflow: 'hidden', zIndex: 1000},
  above: {position: 'absolute', top: 0, left: 0},
  progress: {height: heights.progress, backgroundColor: colors.networkActivityBg},
  stripe: {width: '33.3%', height: heights.progress, backgroundColor: colors.networkActivityFg},
  offline: {
    height: heights.offline,
    paddingLeft: 8,
    justifyContent: 'center',
    backgroundColor: colors.networkActivityErrorBg,
  },
  offlineText: {fontSize: 14, color: colors.networkActivityErrorFg},
});
