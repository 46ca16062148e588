import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {useHasExtension} from '#/core/store/permissions';
import {Icons, type IconComponent} from '#/icons/Icons';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {Touchable} from '#/ui-kit/Touchable';
import {WebImage} from '#/ui-kit/WebImage';

import type {Picture} from './usePicture';

/** Oldest extensions with which a picture can be changed, and removed. */
const CHANGE_VERSION = '3.0';
const REMOVE_VERSION = '4.0';

type ProfilePictureProps = {picture: Picture; placeholder: IconComponent};

/** A contact's picture in a form, with a menu to take, choose or remove one. */
export const ProfilePicture = ({picture: {address, choose}, placeholder}: ProfilePictureProps) => {
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const canChange = useHasExtension(CHANGE_VERSION);
  const canRemove = useHasExtension(REMOVE_VERSION) && Boolean(address);
  const Badge = address ? Icons.EditPhoto : Icons.AddPhoto;

  return (
    <View style={styles.block}>
      <Touchable
        borderless
        disabled={!canChange}
        onPress={() => setIsSheetVisible(true)}
        accessibilityLabel={t('image.takePhoto')}
        testID="editAvatarButton"
      >
        <WebImage
          // Remounts for another picture, so that the placeholder is shown until it's loaded.
          key={address}
          source={address ? {uri: address} : placeholder}
          defaultSource={placeholder}
          svgImageSize={SIZE}
          imageStyle={styles.picture}
          resizeMode="cover"
        />
        {canChange && (
          <View style={styles.badge}>
            <Badge />
          </View>
        )}
      </Touchable>
      <ActionSheetModal
        testID="editPhotoModal"
        isVisible={isSheetVisible}
        onClose={() => setIsSheetVisible(false)}
        onHide={choose}
        items={[
          {key: 'camera', title: t('image.takePhoto'), icon: Icons.ImageTakePhoto},
          {key: 'library', title: t('image.fromLibrary'), icon: Icons.ImageFromLibrary},
          ...(canRemove ? [{key: 'remove', title: t('image.removePhoto'), icon: Icons.LargeDelete}] : []),
        ]}
      />
    </View>
  );
};

const SIZE = 94;

const styles = StyleSheet.create({
  block: {alignItems: 'center', marginTop: 20},
  picture: {width: SIZE, height: SIZE, borderRadius: SIZE / 2},
  badge: {position: 'absolute', right: 0, bottom: 0, borderRadius: 16, backgroundColor: '#ffffff'},
});
