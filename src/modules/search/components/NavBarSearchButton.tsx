import {View} from 'react-native';

import type {TopBarButton} from '#/core/navigation/types';

import {LeftButton} from './LeftButton';
import {SearchButton} from './SearchButton';
import {pillStyles} from '#/ui-kit/topBar/SearchPill';

type NavBarSearchButtonProps = {leftButtonsConfig?: TopBarButton[]};

/** Fills a top bar with the way into the search, beside the bar's left button. */
export const NavBarSearchButton = ({leftButtonsConfig}: NavBarSearchButtonProps) => (
  <View style={pillStyles.row}>
    <LeftButton config={leftButtonsConfig} />
    <SearchButton />
  </View>
);
