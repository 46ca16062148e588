import {createElement} from 'react';

import {Icons} from '#/icons/Icons';
import {topBarComponents} from '#/ui-kit/topBar';
import {NavBarButton} from '#/ui-kit/topBar/NavBarButton';
import {ScreenTitle} from '#/ui-kit/topBar/ScreenTitle';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

const {ScreenTitle: _title, SearchTitle, ...buttons} = topBarComponents;

export const examples: Example[] = [
  ...Object.entries(buttons).map(([name, component]) => ({
    name,
    inTopBar: true,
    // Without `onPress`, the back button asks whether to switch to another site.
    Draw: () => createElement(component, name === 'BackNavBarButton' ? {} : {onPress: nothing}),
  })),
  {
    name: 'FilterButton with criteria',
    inTopBar: true,
    Draw: () => (
      <>
        <buttons.FilterButton countFilters={3} onPress={nothing} />
        <buttons.FilterButton countFilters={128} onPress={nothing} />
      </>
    ),
  },
  {
    name: 'NavBarButton whose photo does not load',
    inTopBar: true,
    Draw: () => (
      <NavBarButton
        image={{uri: 'data:image/png;base64,AAAA'}}
        defaultImage={Icons.BlankProfile}
        accessibilityLabel={samples.name}
      />
    ),
  },
  {
    name: 'SearchTitle',
    inTopBar: true,
    Draw: () => <SearchTitle placeholder="Suchen" onChangeText={nothing} />,
  },
  {name: 'ScreenTitle', inTopBar: true, Draw: () => <ScreenTitle title={samples.ukrainian} />},
  {name: 'ScreenTitle, too long', inTopBar: true, Draw: () => <ScreenTitle title={samples.longText} />},
];
