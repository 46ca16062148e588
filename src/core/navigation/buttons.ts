import type {TopBarButton} from './types';

/** The arrow at the left of a page that leads back. */
export const backButton = (onPress: () => void): TopBarButton => ({
  id: 'back',
  component: 'fernhop.BackNavBarButton',
  passProps: {onPress},
});
