import {ScrollView, StyleSheet, View} from 'react-native';

import type {ScreenProps} from '#/core/navigation/types';
import {useWindowSize} from '#/platform/device';
import {Container} from '#/ui-kit/Container';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {VenueFile, type VenueFiles} from '../components/VenueFile';

type VenuesFilesProps = ScreenProps & {files: VenueFiles};

/** All pictures and documents of a venue. */
export default function VenuesFiles({componentId, files}: VenuesFilesProps) {
  /** Three in a row. */
  const size = (useWindowSize().width - 32) / 3 - 12;
  return (
    <Container safeArea testID="VenuesFiles">
      <NetworkActivityBar />
      <ScrollView contentContainerStyle={styles.grid}>
        {files.map((_, position) => (
          <View key={position} style={styles.place}>
            <VenueFile {...{files, position, componentId, size}} />
          </View>
        ))}
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  grid: {padding: 16, flexDirection: 'row', flexWrap: 'wrap'},
  place: {marginHorizontal: 6, marginBottom: 12},
});
