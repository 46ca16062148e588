/*
 * Exports examples of what a user sees while waiting, offline, without results or after finishing
 * something. Most are fixed renderings, but one drives an indicator through a short active phase
 * with its own timer and state. The offline example replaces the page's store with one of its own,
 * as the connection is read from there and not from a prop.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Provider} from 'react-redux';

import {t} from '#/core/i18n/t';
import {sampleStore} from '#/testing/sampleStore';
import {Button} from '#/ui-kit/buttons/Button';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Plain strings, so a misspelt name compiles. Each one becomes an example of its own further down.
 */
const pictures = [
  'noEvents',
  'noPermission',
  'noCases',
  'noActivities',
  'noNotes',
  'noNotifications',
  'searchEmpty',
  'unknown',
];

/**
 * Created once outside the component, so a new render keeps the same store.
 */
const offline = sampleStore({global: {connectionType: 'none'}});

export const examples: Example[] = [
  {name: 'ActivityIndicator', Component: () => <ActivityIndicator style={{margin: 16}} />},
  {name: 'ActivityIndicator, small', Component: () => <ActivityIndicator size={20} style={{margin: 16}} />},
  {
    name: 'FullScreenActivityIndicator',
    height: 160,
    Component: () => (
      <View style={{flex: 1}}>
        <Text numberOfLines={7}>{samples.longText}</Text>
        <FullScreenActivityIndicator active />
      </View>
    ),
  },
  {
    name: 'FullScreenActivityIndicator for a moment',
    height: 100,
    // Tests an indicator that is switched off again almost at once. A press sets `active`, and 100
    // ms later the timer clears it. When the indicator reports that it has finished hiding, the
    // title goes from 'Save (0)' to 'Save (1)', so the count tells whether that callback comes
    // even after so short a phase.
    Component: () => {
      const [active, setActive] = useState(false);
      const [fades, setFades] = useState(0);
      const flash = () => {
        setActive(true);
        setTimeout(() => setActive(false), 100);
      };
      return (
        <View style={{flex: 1}}>
          <Button title={`Save (${fades})`} nextPressDelay={0} onPress={flash} />
          <FullScreenActivityIndicator active={active} onHideFinished={() => setFades(fades + 1)} />
        </View>
      );
    },
  },
  {name: 'NetworkActivityBar, a request runs', height: 30, Component: () => <NetworkActivityBar active />},
  {
    name: 'NetworkActivityBar, offline',
    height: 30,
    // The nearest provider wins: this bar reads the offline store although the whole page is
    // wrapped in another one.
    Component: () => (
      <Provider store={offline}>
        <NetworkActivityBar active />
      </Provider>
    ),
  },
  {name: 'EmptyScreenState, type alone', height: 120, Component: () => <EmptyScreenState type="error" />},
  {
    name: 'EmptyScreenState, failed',
    height: 440,
    Component: () => <EmptyScreenState svg="error" subtitle={samples.longWord} onRetryPress={nothing} />,
  },
  {
    name: 'EmptyScreenState, nothing found',
    height: 440,
    // `t` is called during rendering, so the texts follow the language chosen in the menu. Called
    // at the top of the module, it would keep the language of the first load.
    Component: () => (
      <EmptyScreenState
        svg="searchEmpty"
        title={t('search.nothingFound')}
        subtitle={t('emptyStates.noFilterMatchesSubtitle')}
        retryType="plain"
        retryTitle={t('emptyStates.changeCriteria')}
        onRetryPress={nothing}
      />
    ),
  },
  ...pictures.map((svg) => ({
    name: `EmptyScreenState, ${svg}`,
    height: 330,
    // The picture's name is part of the example's name, which keeps the names in this group
    // unique, as the page uses them as keys.
    Component: () => <EmptyScreenState svg={svg} title={samples.ukrainian} subtitle={samples.longWord} />,
  })),
  {
    name: 'ThanksPage',
    height: 400,
    Component: () => (
      <ThanksPage
        title={samples.longWord}
        text={samples.ukrainian}
        warning={samples.longText}
        linkTitle="Zurück zur Veranstaltung"
        onLinkPress={nothing}
      />
    ),
  },
];
