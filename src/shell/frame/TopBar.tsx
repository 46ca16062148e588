import {createElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Covered} from '#/core/navigation/Covered';
import {engine, useIsSending, type Page} from '#/core/navigation/engine';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {ErrorBoundary} from './ErrorBoundary';

/** Renders the top-bar component registered under a name. If it fails, only this component is missing from the bar. */
const drawRegistered = (name: string, props: object) => {
  const component = NavigationService.getRegisteredComponent(name);
  return component && <ErrorBoundary>{createElement(component, props)}</ErrorBoundary>;
};

const Button = ({page, button}: {page: Page; button: TopBarButton}) => {
  const {component, text, testID} = button;
  const isSending = useIsSending(page.id);
  // Some components have their own test id, so the button's is set on a wrapper.
  if (typeof component === 'object') {
    return (
      <Covered isCovered={isSending} style={isSending && styles.disabled}>
        <View testID={testID ?? button.id}>{drawRegistered(component.name, component.passProps ?? {})}</View>
      </Covered>
    );
  }
  const {color, fontSize, fontWeight, fontFamily} = button;
  const enabled = button.enabled !== false && !isSending;
  return (
    <Touchable
      onPress={() => engine.pressButton(page.id, button.id)}
      disabled={!enabled}
      accessibilityRole="button"
      accessibilityLabel={text}
      testID={testID ?? button.id}
      style={styles.textButton}
    >
      <Text
        numberOfLines={1}
        style={[{color, fontSize, fontFamily, fontWeight: fontWeight as '600'}, !enabled && styles.disabled]}
      >
        {text}
      </Text>
    </Touchable>
  );
};

const Title = ({page}: {page: Page}) => {
  const {text, component} = page.options.topBar?.title ?? {};
  return drawRegistered(component?.name ?? 'fernhop.ScreenTitle', {title: text, ...component?.passProps});
};

/** Estimates the width of the buttons, which a centred title leaves free on both sides. */
const roomFor = (buttons: TopBarButton[]) =>
  buttons.reduce((room, {text}) => room + (text ? Math.max(44, text.length * 8 + 16) : 48), 0);

const MIN_TITLE_WIDTH = 120;

/** A page's top bar. Rendered as part of the page, so that it is there from the first frame. */
export const TopBar = ({page}: {page: Page}) => {
  const {top} = useSafeAreaInsets();
  const {width} = useWindowSize();
  const {title, leftButtons, rightButtons = [], backButton, background} = page.options.topBar ?? {};
  const canBack = page.props.isPushed || page.props.isModal;
  const needsBack = !leftButtons && canBack && backButton?.visible !== false;
  const left = needsBack
    ? [
        {
          id: 'back',
          component: {
            name: 'fernhop.BackNavBarButton',
            passProps: {onPress: () => leavePage({componentId: page.id})},
          },
        },
      ]
    : (leftButtons ?? []);

  const room = Math.max(roomFor(left), roomFor(rightButtons)) + 8;
  // Next to three buttons, there is no room for a centred title.
  const fills = title?.component?.alignment === 'fill' || width - 2 * room < MIN_TITLE_WIDTH;
  const titleView = (
    <View style={fills ? styles.fillingTitle : [styles.title, {paddingHorizontal: room}]} pointerEvents="box-none">
      <Title page={page} />
    </View>
  );

  return (
    <View style={{paddingTop: top, backgroundColor: background?.color}}>
      <View style={styles.bar}>
        {!fills && titleView}
        <View style={styles.buttons}>
          {left.map((button) => (
            <Button key={button.id} page={page} button={button} />
          ))}
        </View>
        {fills && titleView}
        <View style={styles.buttons}>
          {rightButtons.map((button) => (
            <Button key={button.id} page={page} button={button} />
          ))}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: DeviceMetrics.navigationBarHeight,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 8,
  },
  title: {position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, alignItems: 'center', justifyContent: 'center'},
  /** Fills the space between the buttons. */
  fillingTitle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  buttons: {flexDirection: 'row', alignItems: 'center'},
  /** While a form is being sent, no button can be pressed, not even Back. */
  disabled: {opacity: 0.5, pointerEvents: 'none'},
  textButton: {minHeight: 44, minWidth: 44, justifyContent: 'center', paddingHorizontal: 8},
});
