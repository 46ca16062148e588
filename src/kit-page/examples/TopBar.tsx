/*
 * Exports examples for the top bar, each flagged so that the page draws it on a bar. The buttons
 * are taken from the table of registered components, so one added there gets an example by itself.
 * Variants that need special props are written out after them.
 */
import {createElement} from 'react';

import {Icons} from '#/icons/Icons';
import {topBarComponents} from '#/ui-kit/topBar';
import {NavBarButton} from '#/ui-kit/topBar/NavBarButton';
import {ScreenTitle} from '#/ui-kit/topBar/ScreenTitle';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Both titles are taken out because they need other props than buttons. `_title` is a new name
 * since `ScreenTitle` is already imported.
 */
const {ScreenTitle: _title, SearchTitle, ...buttons} = topBarComponents;

export const examples: Example[] = [
  ...Object.entries(buttons).map(([name, component]) => ({
    name,
    inTopBar: true,
    // Without `onPress`, the back button asks whether to switch to another site.
    Component: () => createElement(component, name === 'BackNavBarButton' ? {} : {onPress: nothing}),
  })),
  {
    name: 'FilterButton with criteria',
    inTopBar: true,
    Component: () => (
      <>
        <buttons.FilterButton countFilters={3} onPress={nothing} />
        <buttons.FilterButton countFilters={128} onPress={nothing} />
      </>
    ),
  },
  {
    name: 'NavBarButton whose photo does not load',
    inTopBar: true,
    // Four base64 characters hold three bytes, too few for a PNG, so the image fails without any
    // request to a server.
    Component: () => (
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
    Component: () => <SearchTitle placeholder="Suchen" onChangeText={nothing} />,
  },
  {name: 'ScreenTitle', inTopBar: true, Component: () => <ScreenTitle title={samples.ukrainian} />},
  {name: 'ScreenTitle, too long', inTopBar: true, Component: () => <ScreenTitle title={samples.longText} />},
];
