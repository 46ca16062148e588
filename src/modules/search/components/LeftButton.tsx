import {createElement} from 'react';
import {View} from 'react-native';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {TopBarButton} from '#/core/navigation/types';

type LeftButtonProps = {
  /** The top bar's left buttons, of which the first one is shown. */
  config?: TopBarButton[];
  /** Names of the button's own properties to pass on; by default all. */
  only?: string[];
};

/** A top bar's left button, inside the element that fills the bar. Empty if its component isn't registered. */
export const LeftButton = ({config, only}: LeftButtonProps) => {
  const {component, passProps} = config?.[0] ?? {};
  const [name, own] = typeof component === 'object' ? [component.name, component.passProps] : [component, {}];
  const registered = name && NavigationService.getRegisteredComponent(name);
  if (!registered) return null;
  const props = {...own, ...passProps};
  const kept = only ? Object.fromEntries(only.map((key) => [key, props[key]])) : props;
  return <View style={{marginRight: 8}}>{createElement(registered, kept)}</View>;
};
