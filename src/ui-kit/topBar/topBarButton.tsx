import type {ComponentType} from 'react';

import {Icons, type IconName} from '#/icons/Icons';
import {NavBarButton, type NavBarButtonProps} from '#/ui-kit/NavBarButton';
import {tSpoken, type SpokenKey} from '#/ui-kit/tSpoken';

/** The props that a screen can pass to its top-bar buttons. */
export type TopBarButtonProps = Partial<NavBarButtonProps>;

/**
 * Returns a top-bar button with an icon and a name for screen readers. The screen passes `onPress`.
 * `own`: props that the screen can't override, such as the filled form of the icon or a fixed `onPress`.
 */
export const topBarButton = (
  icon: IconName,
  name: SpokenKey,
  own?: TopBarButtonProps,
): ComponentType<TopBarButtonProps> => {
  const TopBarButton = (props: TopBarButtonProps) => (
    <NavBarButton image={Icons[icon]} accessibilityLabel={tSpoken(name)} {...props} {...own} />
  );
  return TopBarButton;
};
