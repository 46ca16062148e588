/*
 * Lays out picture buttons in a centred row with a line above, and reports presses on any of them
 * through a single callback. Each entry's `key` identifies its slot for React too, so keys have to
 * be unique within the row.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {PictureSource} from '#/ui-kit/WebImage';

import {ImageButton} from './ImageButton';

type ImageButtonsPanelProps = {
  /** `key` is also the button's name for screen readers. */
  buttons: {key: string; image: PictureSource}[];
  /**
   * `index` is the button's place in `buttons`, counted from 0.
   */
  onPress: (index: number, key: string) => void;
};

/** A row of picture tiles. */
export const ImageButtonsPanel = ({buttons, onPress}: ImageButtonsPanelProps) => (
  <View style={styles.panel}>
    {buttons.map(({key, image}, index) => (
      <View key={key} style={styles.slot}>
        <ImageButton
          source={image}
          accessibilityLabel={key}
          mainWrapperStyle={styles.button}
          onPress={() => onPress(index, key)}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    paddingVertical: 4,
    flexDirection: 'row',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: AppConfig.colors.border,
  },
  slot: {borderRadius: 31},
  button: {margin: 16},
});
