import type {TopBarButton} from '#/core/navigation/types';

import type {topBarComponents} from '.';

type ButtonName = keyof typeof topBarComponents;

/**
 * Returns an icon button for a top bar: `iconButton('AddItemNavBarButton', 'notes.addButton', openForm)`. `more`: other
 * props of its component, such as `accessibilityLabel`.
 */
export const iconButton = (name: ButtonName, testID: string, onPress: () => void, more?: object): TopBarButton => ({
  id: testID,
  testID,
  component: `fernhop.${name}`,
  passProps: {onPress, ...more},
});

/** Returns the button that opens a list's filter. It shows the number of active criteria. */
export const filterButton = (testID: string, onPress: () => void, countFilters: number) =>
  iconButton('FilterButton', testID, onPress, {countFilters});
