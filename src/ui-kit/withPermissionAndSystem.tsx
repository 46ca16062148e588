import type {ComponentType} from 'react';

import {usePermissionAndSystem, type PermissionAndSystemProps} from '#/ui-kit/PermissionAndSystem';

/** Makes a component that also learns the user's rights, the site's versions and the user's own contact id. */
export const withPermissionAndSystem = <Props extends object>(Component: ComponentType<Props>) => {
  const WithPermissionAndSystem = (props: Omit<Props, keyof PermissionAndSystemProps>) => (
    <Component {...(props as Props)} {...usePermissionAndSystem()} />
  );
  return WithPermissionAndSystem;
};
