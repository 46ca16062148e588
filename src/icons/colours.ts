import {AppConfig} from '#/core/config/AppConfig';

/** The theme colour of icons. A function, since a flavour sets its colours after this file is loaded. */
export const main = () => AppConfig.colors.main;

/** Colours that stay the same in every theme. */
export const slate = '#354052';
export const grey = '#8A96A0';
export const paleGrey = '#919DB5';
export const disabledGrey = '#CECFD3';
export const white = 'white';
