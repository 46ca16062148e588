import type {ComponentType} from 'react';

import {t, type MessageKey} from '#/core/i18n/t';
import {Icons, type IconName} from '#/icons/Icons';

import {NavBarButton, type NavBarButtonProps} from './NavBarButton';

/** The props that a screen can pass to its top-bar buttons. */
export type TopBarButtonProps = Partial<NavBarButtonProps>;

/**
 * Returns a top-bar button with an icon and a name for screen readers. The screen passes `onPress`.
 * `own`: props that the screen can't override, such as the filled form of the icon or a fixed `onPress`.
 */
export const topBarButton = (
  icon: IconName,
  name: MessageKey,
  own?: TopBarButtonProps,
): ComponentType<TopBarButtonProps> => {
  const TopBarButton = (props: TopBarButtonProps) => (
    <NavBarButton image={Icons[icon]} accessibilityLabel={t(name)} {...props} {...own} />
  );
  return TopBarButton;
};
