import type {Fonts} from './types';

/**
 * Uses the browser's `FontFace`. The way for older browsers, measuring texts until a font is shown, slows down the
 * start. Doesn't wait for the files either, as text that is already shown changes its font once they are loaded.
 */
export const fonts: Fonts = {
  load: async (files) => {
    const known = document.fonts as unknown as Set<FontFace>;
    for (const [family, address] of Object.entries(files)) {
      const face = new FontFace(family, `url(${address})`, {display: 'swap'});
      known.add(face);
      face.load().catch((error) => console.warn(`The font ${family} cannot be loaded:`, error));
    }
  },
};
