import type {ComponentType} from 'react';

import {Icons, type IconName} from '#/icons/Icons';
import {NavBarButton, type NavBarButtonProps} from '#/ui-kit/NavBarButton';
import {tSpoken, type SpokenKey} from '#/ui-kit/tSpoken';

/** What a screen may hand to its top-bar buttons. */
export type TopBarButtonProps = Partial<NavBarButtonProps>;

/**
 * Most top-bar buttons are an icon with a name for screen readers; what a press does is up to the screen.
 * `own` is what a button doesn't leave to the screen: the filled form of its icon, a press that always does the same.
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
