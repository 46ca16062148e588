import type {Fonts} from './types';

/**
 * By the browser's own means: measuring texts until a font shows, as older browsers need it, holds up the start. Nobody
 * waits for the files either, since a text that is drawn already changes its font when it comes.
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
