import {generate} from 'lean-qr';
import {toSvgSource} from 'lean-qr/extras/svg';

/** A QR code as an SVG picture, with the white margin that a camera needs. */
export const drawQrCode = (content: string): string =>
  toSvgSource(generate(content), {on: '#000', off: '#fff', padX: 4, padY: 4, xmlDeclaration: false});

/** What the app's scanner reads: an address whose query names the site, and, if wanted, a login. Nothing is encoded. */
export const loginCode = (origin: string, login: string, password: string): string =>
  `${origin}/?domain=${origin}&login=${login}&password=${password}`;
