import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {focus} from '#/platform/focus';
import {useAnnouncement} from '#/ui-kit/accessibility/useAnnouncement';
import {FadingCover} from '#/ui-kit/animation/FadingCover';

import {ActivityIndicator} from './ActivityIndicator';

type FullScreenActivityIndicatorProps = {
  active?: boolean;
  /** Called each time it has faded out. */
  onHideFinished?: () => void;
};

/**
 * Covers its parent during a long operation, so that nothing below can be pressed. For a page that sends the user's
 * input, use `SubmitOverlay`.
 */
export const FullScreenActivityIndicator = ({active = false, onHideFinished}: FullScreenActivityIndicatorProps) => {
  // Afterwards, the keyboard focus goes back to where it was, as the page stays open if sending fails.
  useEffect(() => (active ? focus.remember() : undefined), [active]);
  useAnnouncement(active ? t('ui.wait') : '');
  return (
    <FadingCover active={active} onHideFinished={onHideFinished} style={styles.above}>
      <View style={styles.overlay} />
      <ActivityIndicator accessible accessibilityLabel={t('ui.wait')} />
    </FadingCover>
  );
};

const styles = StyleSheet.create({
  above: {zIndex: 1000},
  overlay: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.7)'},
});
