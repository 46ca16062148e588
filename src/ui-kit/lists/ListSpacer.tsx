import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

/** The band between two sections of a page. */
export const ListSpacer = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  band: {
    // The band's border covers the separator that the row above may end with.
    marginTop: -1,
    height: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: AppConfig.colors.sectionBorder,
    backgroundColor: AppConfig.colors.sectionBackground,
  },
});
