import {createElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {backButton} from '#/core/navigation/buttons';
import {engine, type Page} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

/** Top-bar components are named by screen id, so which one it is turns out only now. */
const drawRegistered = (name: string, props: object) => {
  const component = NavigationService.getRegisteredComponent(name);
  return component && createElement(component, props);
};

const Button = ({page, button}: {page: Page; button: TopBarButton}) => {
  const {component, passProps = {}, title, testID} = button;
  // Some components have an identifier of their own, so the button's stands around them.
  if (component) return <View testID={testID}>{drawRegistered(component, passProps)}</View>;

  const {
    buttonColor = AppConfig.colors.navBarMain,
    buttonFontSize = 14,
    buttonFontWeight = '600',
    enabled = true,
  } = button;
  return (
    <Touchable
      onPress={() => engine.pressButton(page.id, button.id)}
      disabled={!enabled}
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={testID ?? button.id}
      style={styles.textButton}
    >
      <Text
        numberOfLines={1}
        style={{
          color: buttonColor,
          fontSize: buttonFontSize,
          fontWeight: buttonFontWeight,
          opacity: enabled ? 1 : 0.5,
        }}
      >
        {title}
      </Text>
    </Touchable>
  );
};

const Title = ({page}: {page: Page}) => {
  const {text, component} = page.options.topBar?.title ?? {};
  return drawRegistered(component?.name ?? 'fernhop.ScreenTitle', {title: text, ...component?.passProps});
};

/** About how wide buttons are: a centred title keeps that free on both sides. */
const roomFor = (buttons: TopBarButton[]) =>
  buttons.reduce((room, {title}) => room + (title ? Math.max(44, title.length * 8 + 16) : 40), 0);

/** The bar that a page draws for itself, so that no frame of it lacks one. */
export const TopBar = ({page}: {page: Page}) => {
  const {top} = useSafeAreaInsets();
  const {topBar = {}} = page.options;
  const {title, rightButtons = [], background} = topBar;
  const needsBack = page.props.isPushed && topBar.backButton?.visible !== false;
  const left = topBar.leftButtons ?? (needsBack ? [backButton(() => void NavigationService.popScreen(page.id))] : []);

  const fills = title?.component?.alignment === 'fill';
  const room = Math.max(roomFor(left), roomFor(rightButtons)) + 8;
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
  /** Between the buttons, however many there are. */
  fillingTitle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  buttons: {flexDirection: 'row', alignItems: 'center'},
  textButton: {minHeight: 44, minWidth: 44, justifyContent: 'center', paddingHorizontal: 8},
});
