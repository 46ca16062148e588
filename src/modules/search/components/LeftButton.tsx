import {createElement} from 'react';
import {View} from 'react-native';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';

type LeftButtonProps = {
  /** Left buttons of the bar that the element stands in; the first one is drawn. */
  config?: TopBarButton[];
  /** Properties that the button gets of its own ones; without names all of them. */
  only?: string[];
};

/** A top bar's left button, drawn by the element that fills the bar. Nothing when it names no registered component. */
export const LeftButton = ({config, only}: LeftButtonProps) => {
  const {component, passProps} = config?.[0] ?? {};
  const [name, own] = typeof component === 'object' ? [component.name, component.passProps] : [component, {}];
  const registered = name && NavigationService.getRegisteredComponent(name);
  if (!registered) return null;
  const props = {...own, ...passProps};
  const kept = only ? Object.fromEntries(only.map((key) => [key, props[key]])) : props;
  return <View style={{marginRight: 8}}>{createElement(registered, kept)}</View>;
};
