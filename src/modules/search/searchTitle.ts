import type {TopBarTitle} from '#/core/navigation/types';

/** The search field as a top bar's title. */
export const searchTitle = (passProps: {onChangeText?: (text: string) => void} = {}): TopBarTitle => ({
  component: {name: 'fernhop.search.NavBarSearchField', alignment: 'fill', passProps},
});
