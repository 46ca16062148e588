/**
 * The maximum width and height of a picture, in pixels. Many web servers refuse files of more than 1 MB. Phones' photos
 * are larger, and so is a PNG of 800 pixels, such as a screenshot of a photo.
 */
export const MAX_SIDE = 512;
