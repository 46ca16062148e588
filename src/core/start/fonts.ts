import {loadAsync} from 'expo-font';

import {describeError} from '#/core/utils/describeError';

/** The theme's font families and the icon font. Without them the app goes on in the phone's own font. */
export const loadFonts = async () => {
  try {
    await loadAsync({
      'SourceSansPro-Regular': require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf'),
      'SourceSansPro-SemiBold': require('@expo-google-fonts/source-sans-3/600SemiBold/SourceSans3_600SemiBold.ttf'),
      'SourceSansPro-Italic': require('@expo-google-fonts/source-sans-3/400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
      'SourceSansPro-SemiBoldItalic': require('@expo-google-fonts/source-sans-3/600SemiBold_Italic/SourceSans3_600SemiBold_Italic.ttf'),
      'SourceSansPro-Light': require('@expo-google-fonts/source-sans-3/300Light/SourceSans3_300Light.ttf'),
      'SourceSansPro-LightItalic': require('@expo-google-fonts/source-sans-3/300Light_Italic/SourceSans3_300Light_Italic.ttf'),
    });
  } catch (error) {
    console.warn(`FONT ERROR: ${describeError(error)}`);
  }
};
