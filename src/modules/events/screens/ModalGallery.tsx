import {useState} from 'react';
import {StyleSheet} from 'react-native';

import type {ScreenProps} from '#/core/navigation/types';
import {PictureGallery} from '#/platform/pictureGallery';
import {Container} from '#/ui-kit/Container';
import {Text} from '#/ui-kit/Text';

type ModalGalleryProps = ScreenProps & {
  images: {url: string}[];
  /** Index of the picture that is shown first. */
  index: number;
};

/** Pictures of a venue, one at a time. */
export default function ModalGallery({images, index}: ModalGalleryProps) {
  const [position, setPosition] = useState(index);
  return (
    <Container safeArea style={styles.page} testID="ModalGallery">
      <Text style={styles.place}>{`${position + 1}/${images.length}`}</Text>
      <PictureGallery
        pictures={images.map(({url}) => url)}
        first={index}
        onChange={setPosition}
        testID="ModalGallery.image"
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: 'rgb(235,236,240)'},
  place: {paddingVertical: 12, textAlign: 'center', fontSize: 15, color: '#000000'},
});
