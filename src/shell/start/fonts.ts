import type {RootState} from '#/core/store/RootState';
import {describeError} from '#/core/utils/describeError';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSet} from '#/core/utils/values';
import {fonts} from '#/platform/fonts';
import type {FontFile} from '#/platform/fonts/types';

const regular = {
  'SourceSansPro-Regular': require('@expo-google-fonts/source-sans-3/400Regular/SourceSans3_400Regular.ttf'),
  'SourceSansPro-SemiBold': require('@expo-google-fonts/source-sans-3/600SemiBold/SourceSans3_600SemiBold.ttf'),
};
const others = {
  'SourceSansPro-Italic': require('@expo-google-fonts/source-sans-3/400Regular_Italic/SourceSans3_400Regular_Italic.ttf'),
  'SourceSansPro-SemiBoldItalic': require('@expo-google-fonts/source-sans-3/600SemiBold_Italic/SourceSans3_600SemiBold_Italic.ttf'),
  'SourceSansPro-Light': require('@expo-google-fonts/source-sans-3/300Light/SourceSans3_300Light.ttf'),
  'SourceSansPro-LightItalic': require('@expo-google-fonts/source-sans-3/300Light_Italic/SourceSans3_300Light_Italic.ttf'),
};

const loaded = new Set<string>();

const load = async (files: Record<string, FontFile>) => {
  const missing = Object.entries(files).filter(([name]) => !loaded.has(name));
  missing.forEach(([name]) => loaded.add(name));
  try {
    await fonts.load(Object.fromEntries(missing));
  } catch (error) {
    // The app then uses the phone's default font.
    console.warn(`FONT ERROR: ${describeError(error)}`);
  }
};

/** Loads the two faces that every screen uses; the others follow after the first screen is shown. */
export const loadFonts = () => load(regular);

/**
 * Loads the other faces that the first screen needs: for the login's terms, for the digits of the PIN pad and, on iOS,
 * for the dates in the calendar. On phones, text that is shown without its font keeps the phone's default font.
 */
export const loadFirstFaces = ({auth, pinCode}: Pick<RootState, 'auth' | 'pinCode'>) => {
  const {'SourceSansPro-Italic': italic, 'SourceSansPro-Light': light} = others;
  return load({
    ...(!isSet(auth.userId) && {'SourceSansPro-Italic': italic}),
    ...((DeviceMetrics.isIOS || pinCode.usePinCode === 'yes') && {'SourceSansPro-Light': light}),
  });
};

export const loadOtherFonts = () => load(others);
