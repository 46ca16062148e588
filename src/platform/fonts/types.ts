/** A font file as returned by `require`: a number on phones, an address in browsers. */
export type FontFile = number | string;

export type Fonts = {
  /** Makes font files available under their family names. Resolves when texts can be rendered with them. */
  load(files: Record<string, FontFile>): Promise<void>;
};
