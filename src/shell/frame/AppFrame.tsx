import {useEffect, useLayoutEffect} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {Covered} from '#/core/navigation/Covered';
import {engine, useLayout} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ReduxStore} from '#/core/store/AppStore';
import {backKey} from '#/platform/backKey';
import {dialogs} from '#/platform/dialogs';

import {LayerView} from './LayerView';
import {PageStack} from './PageStack';
import {PageView} from './PageView';
import {PhoneFrame} from './PhoneFrame';
import {PrivacyCover} from './PrivacyCover';
import {WaitingForScreen} from './WaitingForScreen';

/** Renders the navigation's layout: the root and its modals, overlays above them, the PIN above all. */
const Screens = () => {
  const {layout, version} = useLayout();
  const {layers, overlays, locks, menuOpen} = layout;
  const isLocked = locks.length > 0;

  useLayoutEffect(() => engine.reportRendered(version), [version]);
  useEffect(() => {
    void NavigationService.onAppLaunched();
    const stop = backKey.subscribe(() => dialogs.pressBack() || engine.pressBack());
    return () => {
      stop();
      engine.reportRendered(null);
    };
  }, []);

  return (
    <View style={styles.fill}>
      <Covered isCovered={isLocked} style={[styles.fill, isLocked && styles.hidden]}>
        {layers.length === 0 && (
          <View style={StyleSheet.absoluteFill}>
            <WaitingForScreen />
          </View>
        )}
        <Covered isCovered={overlays.length > 0} style={styles.fill}>
          <PageStack
            ids={layers.map(({id}) => id)}
            isModal={(id) => id !== layers[0]?.id}
            onDismissed={(id) => void NavigationService.dismissModal(id)}
          >
            {(id) => {
              const layer = layers.find((each) => each.id === id);
              return layer && <LayerView layer={layer} menuOpen={menuOpen} />;
            }}
          </PageStack>
        </Covered>
        {overlays.map((id) => (
          <View key={id} style={StyleSheet.absoluteFill} pointerEvents="box-none">
            <PageView id={id} isBare />
          </View>
        ))}
      </Covered>
      <PrivacyCover isLocked={isLocked} />
      {locks.map((id) => (
        <View key={id} style={[StyleSheet.absoluteFill, styles.lock]}>
          <PageView id={id} isBare />
        </View>
      ))}
    </View>
  );
};

export const AppFrame = ({store}: {store: ReduxStore}) => (
  <Provider store={store}>
    {/* Without initial metrics the first frame is empty, until the phone has reported them. */}
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar barStyle="light-content" />
      <PhoneFrame>
        <Screens />
      </PhoneFrame>
    </SafeAreaProvider>
  </Provider>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  hidden: {opacity: 0},
  lock: {backgroundColor: AppConfig.colors.headerGradientStart},
});
