import {View} from 'react-native';

import type {TopBarButton} from '#/core/navigation/types';
import {SearchButton} from '#/ui-kit/topBar/SearchBand';
import {pillStyles} from '#/ui-kit/topBar/SearchPill';

import {LeftButton} from './LeftButton';

type NavBarSearchButtonProps = {leftButtonsConfig?: TopBarButton[]};

/** Fills a top bar with the search button, beside the bar's left button. */
export const NavBarSearchButton = ({leftButtonsConfig}: NavBarSearchButtonProps) => (
  <View style={pillStyles.row}>
    <LeftButton config={leftButtonsConfig} />
    <SearchButton />
  </View>
);
