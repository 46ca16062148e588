/** Shows one picture at a time, filling the container. Swiping changes the picture, pinching zooms it. */
export type PictureGalleryProps = {
  /** The pictures' addresses. */
  pictures: string[];
  /** Index of the picture to show first. */
  first: number;
  onChange: (position: number) => void;
  testID?: string;
};
