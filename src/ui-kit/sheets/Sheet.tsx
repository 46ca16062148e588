import {memo, useContext, useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {Animated, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {t} from '#/core/i18n/t';
import {useHardwareBack} from '#/core/navigation/hooks';
import {PageContext, PageLayer} from '#/core/navigation/pageContext';
import {keyboard} from '#/platform/keyboard';
import {useFocusInside} from '#/ui-kit/accessibility/useFocusInside';
import {nativeDriver} from '#/ui-kit/animation/nativeDriver';
import {PressArea} from '#/ui-kit/PressArea';

import {usePullDown} from './usePullDown';

type SheetProps = {
  isVisible: boolean;
  /** Called when the user dismisses the sheet by a press beside it, by pulling it down, or with Back. */
  onClose: () => void;
  /** Called when the sheet has left the screen. */
  onHidden?: () => void;
  /** The sheet's name for screen readers. */
  label?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A sheet that slides in at the bottom edge of the page, over a backdrop. */
export const Sheet = ({onHidden, ...sheet}: SheetProps) => {
  const {isVisible, onClose} = sheet;
  const [isRendered, setIsRendered] = useState(isVisible);
  if (isVisible && !isRendered) setIsRendered(true);
  useEffect(() => {
    // On iOS, the keyboard would stay open for the field below and cover the sheet.
    if (isVisible) keyboard.dismiss();
  }, [isVisible]);
  if (!isRendered) return null;

  const onSlideEnd = () => {
    setIsRendered(false);
    onHidden?.();
  };

  return (
    <>
      {isVisible && <CloseOnBack onClose={onClose} />}
      <PageLayer>
        <SlidingSheet {...sheet} onSlideEnd={onSlideEnd} />
      </PageLayer>
    </>
  );
};

const CloseOnBack = ({onClose}: {onClose: () => void}) => {
  const page = useContext(PageContext);
  useHardwareBack(page?.id ?? '', () => {
    onClose();
    return true;
  });
  return null;
};

type SlidingSheetProps = Omit<SheetProps, 'onHidden'> & {onSlideEnd: () => void};

const SlidingSheet = (props: SlidingSheetProps) => {
  const {isVisible, onClose, onSlideEnd, label, children, style, testID} = props;
  const [progress] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const {bottom} = useSafeAreaInsets();
  const end = useEffectEvent(onSlideEnd);
  const {sheet, pull, handlers} = usePullDown(onClose);
  useFocusInside(sheet);

  useEffect(() => {
    const slide = Animated.timing(progress, {toValue: isVisible ? 1 : 0, duration: 250, useNativeDriver: nativeDriver});
    slide.start(({finished}) => {
      if (finished && !isVisible) end();
    });
    return () => slide.stop();
  }, [isVisible, progress]);

  const translateY = Animated.add(progress.interpolate({inputRange: [0, 1], outputRange: [height || 600, 0]}), pull);
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.frame]}
      // A press while it slides out would change or cancel the user's choice.
      pointerEvents={isVisible ? 'auto' : 'box-only'}
      accessibilityViewIsModal
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, {opacity: progress}]}>
        <PressArea
          feedback={false}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          accessibilityLabel={t('common.cancel')}
          testID="Sheet.backdrop"
        />
      </Animated.View>
      <Animated.View
        {...handlers}
        ref={sheet}
        // Not while it slides out: a second press of Escape would go back a page.
        role={isVisible ? 'dialog' : 'none'}
        aria-modal={isVisible}
        aria-label={label}
        testID={testID}
        onLayout={(event) => setHeight(event.nativeEvent.layout.height)}
        style={[styles.sheet, style, {transform: [{translateY}]}]}
      >
        <Content isVisible={isVisible}>{children}</Content>
        {/* Keeps the content above the phone's own bar. */}
        <View style={{height: bottom}} />
      </Animated.View>
    </View>
  );
};

/** Stays the same while the sheet slides away, as its parent may already have reset what it shows. */
const Content = memo(
  ({children}: {isVisible: boolean; children: ReactNode}) => children,
  (_, {isVisible}) => !isVisible,
);
Content.displayName = 'SheetContent';

const styles = StyleSheet.create({
  frame: {justifyContent: 'flex-end', overflow: 'hidden'},
  backdrop: {backgroundColor: 'rgba(0,0,0,0.6)'},
  sheet: {
    maxHeight: '70%',
    backgroundColor: '#ffffff',
    // In browsers, pulling the sheet must not scroll the page.
    ...({touchAction: 'none'} as object),
  },
});
