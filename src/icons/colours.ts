/** The theme's colours that icons use. `setupConfig` replaces them with those of the edition. */
export const palette = {main: '#5589B7', link: '#67A5DC', secondAttractiveColor: '#3a7891'};

/** A function, since an edition sets its colours after this file is loaded. */
export const main = () => palette.main;

/** Colours that stay the same in every theme. */
export const slate = '#354052';
export const grey = '#8A96A0';
export const paleGrey = '#919DB5';
export const disabledGrey = '#CECFD3';
export const white = 'white';
