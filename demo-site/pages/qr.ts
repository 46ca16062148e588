import {generate} from 'lean-qr';
import {toSvgSource} from 'lean-qr/extras/svg';

/** A QR code as an SVG picture, with the white margin that a camera needs. */
export const drawQrCode = (content: string): string =>
  toSvgSource(generate(content), {on: '#000', off: '#fff', padX: 4, padY: 4, xmlDeclaration: false});

/** The text that the app's scanner reads: an address with the site and a login in its query, not URL-encoded. */
export const loginCode = (origin: string, login: string, password: string): string =>
  `${origin}/?domain=${origin}&login=${login}&password=${password}`;
