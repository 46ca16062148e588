import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Gallery} from 'react-native-zoom-toolkit';

import type {PictureGalleryProps} from './types';

export const PictureGallery = ({pictures, first, onChange, testID}: PictureGalleryProps) => {
  const [room, setRoom] = useState<{width: number; height: number}>();
  return (
    <GestureHandlerRootView style={styles.fill}>
      <View style={styles.fill} onLayout={({nativeEvent: {layout}}) => setRoom(layout)}>
        {room && (
          <Gallery
            data={pictures}
            initialIndex={first}
            onIndexChange={onChange}
            keyExtractor={(_, position) => String(position)}
            renderItem={(address) => (
              <Image
                source={{uri: address}}
                contentFit="contain"
                style={{width: room.width, height: room.height}}
                testID={testID}
              />
            )}
          />
        )}
      </View>
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
