import type {Fonts} from './types';

/** By the browser's own means: measuring texts until a font shows, as older browsers need it, holds up the start. */
export const fonts: Fonts = {
  load: async (files) => {
    const known = document.fonts as unknown as Set<FontFace>;
    const faces = Object.entries(files).map(
      ([family, address]) => new FontFace(family, `url(${address})`, {display: 'swap'}),
    );
    faces.forEach((face) => known.add(face));
    await Promise.all(faces.map((face) => face.load()));
  },
};
