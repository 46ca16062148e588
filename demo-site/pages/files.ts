import {generate} from 'lean-qr';

import {text, type SiteReply} from '../http/exchange';
import {codeOf} from '../site/eventRegistration';
import {drawPng, type Colour} from './png';

const WHITE: Colour = [255, 255, 255];
const BLACK: Colour = [0, 0, 0];

/** Returns the content of the QR code on a membership card: the membership's id and a token of the site. */
const cardCodeOf = (membership: string): string =>
  `http://fernhop.example/membership?qr=${membership}_token${Number(membership) * 7919}`;

/** Draws the QR code of a ticket or card, with the white margin that cameras need. */
function drawCode(content: string): Buffer {
  const code = generate(content);
  const side = code.size + 8;
  const at = (place: number): number => Math.floor(((place + 1) / 2) * side) - 4;
  return drawPng(side * 8, (x, y) => (code.get(at(x), at(y)) ? BLACK : WHITE));
}

/** Draws a room with a door and rows of chairs, for each seed from another side. */
function drawRoom(seed: number): Buffer {
  const wall: Colour = [232 - seed * 9, 226 - seed * 4, 214];
  const floor: Colour = [176, 142 + seed * 6, 110];
  const chair: Colour = [70 + seed * 20, 90, 130];
  return drawPng(360, (x, y) => {
    if (y < -0.1) return Math.abs(x - 0.5 + seed * 0.2) < 0.12 && y > -0.6 ? [120, 84, 60] : wall;
    const row = (y + 0.1) * 6;
    const isSeat = row % 1 > 0.35 && Math.abs((x * (8 - row)) % 1) > 0.3;
    return isSeat && Math.abs(x) < 0.85 ? chair : floor;
  });
}

const PLAN = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>endobj
4 0 obj<</Length 71>>stream
40 40 220 120 re S BT /F 14 Tf 100 95 Td (Great hall, 300 seats) Tj ET
endstream endobj
trailer<</Root 1 0 R>>
`;

/** Returns a file that the site's records refer to. */
export function showFile(path: string): SiteReply | undefined {
  const [, name = '', kind] = /^\/files\/([\w-]+)\.(\w+)$/.exec(path) ?? [];
  if (kind === 'txt') return text('We met, we talked, we agreed.\n', 'text/plain');
  if (kind === 'pdf') return {status: 200, type: 'application/pdf', body: PLAN};
  if (kind !== 'png') return undefined;
  const ticket = /^ticket-(\d+_\w+)$/.exec(name)?.[1];
  const card = /^membership-(\d+)$/.exec(name)?.[1];
  const code = ticket ? codeOf(ticket) : card && cardCodeOf(card);
  const body = code ? drawCode(code) : drawRoom(Number(/\d+$/.exec(name)?.[0] ?? 0));
  return {status: 200, type: 'image/png', body, headers: {'Cache-Control': 'public, max-age=3600'}};
}
