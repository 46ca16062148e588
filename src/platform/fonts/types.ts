/** A font file as `require` gives it: its number in the phone's app, its address in a browser. */
export type FontFile = number | string;

export type Fonts = {
  /** Makes font files usable under their family names. Ends when texts may be drawn in them. */
  load(files: Record<string, FontFile>): Promise<void>;
};
