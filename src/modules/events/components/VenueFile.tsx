import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {WebImage} from '#/ui-kit/WebImage';

import type {Venue} from '../types';

export type VenueFiles = NonNullable<Venue['attached_files']>;

const isDocument = ({type}: VenueFiles[number]) => type === 'application/pdf';

type VenueFileProps = {
  files: VenueFiles;
  /** Index of the file to show. */
  position: number;
  size: number;
  /** The screen that the gallery is pushed from. */
  componentId: PageId;
};

/** A venue's picture, which opens the gallery, or a document, which the phone opens. */
export const VenueFile = ({files, position, size, componentId}: VenueFileProps) => {
  const file = files[position];
  const address = QuilleryUtils.fixImageURL(file.url);
  const openGallery = () => {
    const images = files.filter((other) => !isDocument(other)).map(({url}) => ({url: QuilleryUtils.fixImageURL(url)}));
    const index = files.slice(0, position).filter((other) => !isDocument(other)).length;
    void NavigationService.pushScreen(componentId, 'events.ModalGallery', {passProps: {images, index}});
  };
  const openDocument = () => {
    if (/^https?:/i.test(file.url)) void openAddress(file.url);
  };
  return isDocument(file) ? (
    <FileTile size={size} label="PDF" onPress={openDocument} testID="VenuesDetails.filesPDF">
      <Icons.PdfBlue />
    </FileTile>
  ) : (
    <FileTile size={size} label={String(position + 1)} onPress={openGallery} testID="VenuesDetails.WebImage">
      <WebImage source={{uri: address}} imageStyle={{width: size - 2, height: size - 2}} resizeMode="cover" />
    </FileTile>
  );
};

type MoreFilesProps = {count: number; size: number; onPress: () => void};

/** A tile for the files that don't fit. */
export const MoreFiles = ({count, size, onPress}: MoreFilesProps) => (
  <FileTile size={size} label={`+${count}`} onPress={onPress} testID="VenuesDetails.filesPDF">
    <Text style={styles.more}>{`+${count}`}</Text>
  </FileTile>
);

type FileTileProps = {size: number; label: string; onPress: () => void; testID: string; children: React.ReactNode};

const FileTile = ({size, label, onPress, testID, children}: FileTileProps) => (
  <Touchable onPress={onPress} accessibilityLabel={label} testID={testID}>
    <View style={[styles.tile, {width: size, height: size}]}>{children}</View>
  </Touchable>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 6,
  },
  more: {fontSize: 18, color: colors.secondaryText},
});
