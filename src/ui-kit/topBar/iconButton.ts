import type {TopBarButton} from '#/core/navigation/types';

import type {topBarComponents} from '.';

type ButtonName = keyof typeof topBarComponents;

/**
 * A picture to press in a top bar: `iconButton('AddItemNavBarButton', 'notes.addButton', openForm)`. `more` is what else
 * its component takes, such as `accessibilityLabel`.
 */
export const iconButton = (name: ButtonName, testID: string, onPress: () => void, more?: object): TopBarButton => ({
  id: testID,
  testID,
  component: `fernhop.${name}`,
  passProps: {onPress, ...more},
});

/** Leads to a list's filter, and tells how many criteria are in force. */
export const filterButton = (testID: string, onPress: () => void, countFilters: number) =>
  iconButton('FilterButton', testID, onPress, {countFilters});
