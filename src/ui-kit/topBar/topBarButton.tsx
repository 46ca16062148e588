import type {ComponentType} from 'react';

import {Icons, type IconName} from '#/icons/Icons';
import {NavBarButton, type NavBarButtonProps} from '#/ui-kit/NavBarButton';
import {tSpoken, type SpokenKey} from '#/ui-kit/tSpoken';

/** What a screen may hand to its top-bar buttons. */
export type TopBarButtonProps = Partial<NavBarButtonProps>;

/**
 * Most top-bar buttons are an icon with a name for screen readers; what a press does is up to the screen.
 * `own` are the properties that make the difference between two buttons with one icon.
 */
export const topBarButton = (
  icon: IconName,
  name: SpokenKey,
  own?: TopBarButtonProps,
): ComponentType<TopBarButtonProps> => {
  const TopBarButton = (props: TopBarButtonProps) => (
    <NavBarButton image={Icons[icon]} accessibilityLabel={tSpoken(name)} {...own} {...props} />
  );
  return TopBarButton;
};
