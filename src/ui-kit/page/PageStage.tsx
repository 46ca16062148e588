import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {PageContext} from '#/core/navigation/pageContext';

const NO_BARS = {top: 0, bottom: 0, left: 0, right: 0};

/** A page in small, for members that draw a sheet over the page they stand in. */
export const PageStage = ({children}: {children: ReactNode}) => {
  const [layers, setLayers] = useState<Record<string, ReactNode>>({});
  const [context] = useState(() => ({
    id: 'kit',
    setLayer: (key: string, layer: ReactNode | null) =>
      setLayers(({[key]: _former, ...others}) => (layer === null ? others : {...others, [key]: layer})),
  }));
  return (
    <SafeAreaInsetsContext.Provider value={NO_BARS}>
      <PageContext.Provider value={context}>
        <View style={styles.page}>
          {children}
          {Object.entries(layers).map(([key, layer]) => (
            <View key={key} style={StyleSheet.absoluteFill} pointerEvents="box-none">
              {layer}
            </View>
          ))}
        </View>
      </PageContext.Provider>
    </SafeAreaInsetsContext.Provider>
  );
};

const styles = StyleSheet.create({page: {flex: 1, overflow: 'hidden'}});
