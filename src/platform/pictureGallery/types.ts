/** Pictures one at a time, filling their container: swiped from one to the next, and zoomed with two fingers. */
export type PictureGalleryProps = {
  /** Addresses. */
  pictures: string[];
  /** The one that is shown first. */
  first: number;
  onChange: (position: number) => void;
  testID?: string;
};
