/*
 * Draws faces and logos from simple shapes, without any image files. The id seeds a random
 * generator, from which `face` or `logo` first picks colours and proportions. Each then returns a
 * function that `drawPng` calls for every pixel. The picks have to stay outside that function, or
 * each pixel would get its own, and adding or reordering them changes the existing pictures.
 */
import {Random} from '../data/random';
import {drawPng, type Colour} from './png';

const BACKGROUNDS: Colour[] = [
  [188, 214, 230],
  [222, 205, 180],
  [200, 220, 195],
  [230, 200, 205],
  [205, 200, 228],
];
const SKINS: Colour[] = [
  [244, 208, 177],
  [224, 172, 130],
  [190, 130, 90],
  [141, 85, 54],
  [108, 70, 48],
];
const HAIRS: Colour[] = [
  [40, 30, 28],
  [66, 40, 26],
  [170, 120, 60],
  [205, 180, 130],
  [150, 150, 155],
  [140, 60, 35],
];
const CLOTHES: Colour[] = [
  [50, 111, 167],
  [160, 70, 70],
  [70, 120, 90],
  [90, 80, 130],
  [60, 65, 80],
  [200, 150, 60],
];
const INK: Colour = [45, 35, 35];

const inEllipse = (x: number, y: number, cx: number, cy: number, rx: number, ry: number): boolean =>
  ((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2 < 1;

const SIZE = 160;

/** Draws a face or, for an organisation, a logo. It is always the same for the same id. */
export function drawPortrait(kind: 'portrait' | 'logo', id: number): Buffer {
  const random = new Random(id * 7919);
  return drawPng(SIZE, kind === 'logo' ? logo(random) : face(random));
}

function face(random: Random): (x: number, y: number) => Colour {
  const [background, skin, hair] = [random.pick(BACKGROUNDS), random.pick(SKINS), random.pick(HAIRS)];
  const clothes = random.pick(CLOTHES);
  const hasLongHair = random.chance(0.45);
  const width = 0.36 + random.next() * 0.06;
  // The first shape that contains the point wins, so the tests run from front to back. Long hair
  // comes after the clothes to fall behind the shoulders.
  return (x, y) => {
    // `Math.abs(x)` mirrors one eye to both sides.
    if (inEllipse(Math.abs(x), y, 0.15, -0.16, 0.035, 0.045)) return INK;
    // The mouth is what a second, slightly higher ellipse leaves of the first: in the middle, a
    // strip from y = 0.09 to 0.12.
    if (inEllipse(x, y, 0, 0.02, 0.14, 0.1) && !inEllipse(x, y, 0, -0.01, 0.17, 0.1)) return INK;
    // The hairline is a curve: skin starts at -0.38 in the middle and lower towards the sides.
    // Points above it fall through to the hair.
    if (inEllipse(x, y, 0, -0.12, width, 0.46) && y > -0.38 + x * x * 0.8) return skin;
    if (inEllipse(x, y, 0, -0.2, width + 0.08, 0.5) && y < 0) return hair;
    if (Math.abs(x) < 0.13 && y > 0 && y < 0.5) return skin;
    if (inEllipse(x, y, 0, 1.05, 0.8, 0.62)) return clothes;
    if (hasLongHair && inEllipse(x, y, 0, 0.1, width + 0.13, 0.6)) return hair;
    return background;
  };
}

function logo(random: Random): (x: number, y: number) => Colour {
  const [main, mark] = random.some(CLOTHES, 2);
  const points = random.int(3, 8);
  const white: Colour = [254, 254, 254];
  return (x, y) => {
    const distance = Math.hypot(x, y);
    // The outline swings between 0.28 and 0.72, so the petals stay outside the white centre and
    // inside the disc of 0.85. `points` must be whole for the outline to close where the angle
    // jumps from π to -π.
    const petal = 0.5 + 0.22 * Math.cos(points * Math.atan2(y, x));
    if (distance < 0.18) return white;
    return distance < petal ? mark : distance < 0.85 ? main : white;
  };
}
