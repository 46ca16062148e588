export type Fonts = {
  /** Makes font files usable under their family names. */
  load(files: Record<string, number>): Promise<void>;
};
