/*
 * Draws a phone with two stacked cards and a padlock in front of it. Each object follows its own
 * shadow, and the card's shadow falls on the phone. In the padlock, the shackle is a narrow box
 * with fully rounded ends; the body is drawn after it and hides its lower part.
 */
import {Circle, Ellipse, G, Path} from '#/platform/svg';

import {box} from '../outlines';
import {outline, SheetShadow, sparkles, white} from './parts';
import {picture} from './picture';

/**
 * Shared by both shadows, which fade from white at the rim to this colour inside, so they look
 * alike.
 */
const tint = '#C7BCE3';
/**
 * Kept as a constant because it is drawn twice: filled white before the card's shadow, then as a
 * bare outline after it. A fill the second time would cover the shadow.
 */
const phone = box(60.3, 29.5, 57.5, 105.6, 7.8);

/** A phone behind a card with a padlock. */
export const noPermission = picture(180, ({link, linear, radial}) => (
  <>
    <Ellipse cx={90} cy={89} rx={87.598} ry={88} fill={white} stroke="#D8D8D8" strokeWidth={1.389} />
    <SheetShadow outer={[56, 33, 126, 145]} inner={[78, 66, 104, 112]} steps={69} tint={tint} radius={10} />
    {sparkles(() => radial(), [33, 48, 2.4], [146, 38, 1.4], [151, 104, 3.1], [43, 135, 2.5])}
    {sparkles(link, [101, 14, 1], [22, 88, 1.2], [139, 69, 2.4], [113, 159, 1])}
    <G stroke={outline} strokeWidth={1.389}>
      <Path d={phone} fill={white} />
      <Path d="M60.3 40.7h57.5M60.3 120.1h57.5M86.9 35.1h4.3" />
    </G>
    <SheetShadow outer={[41, 52, 102, 109]} inner={[63, 72, 80, 89]} steps={69} tint={tint} />
    {/* Drawn again, over the shadow's white rim. */}
    <Path d={phone} stroke={outline} strokeWidth={1.389} />
    <G stroke={outline} strokeWidth={1.389} fill={white}>
      <Path d={box(49.3, 56, 47, 47, 1.5)} />
      <Path d={box(45.3, 51.9, 47, 47, 1.5)} />
    </G>
    <Path d={box(61.8, 61.7, 14, 24, 7)} stroke={linear()} strokeWidth={2.555} />
    <Path d={box(57.6, 73.2, 22.4, 17.2, 3)} fill={linear()} stroke={linear()} strokeWidth={1.389} />
    <Circle cx={68.8} cy={79.5} r={2.6} fill={white} />
    <Path d="M68.8 79.5v7.3" stroke={white} strokeWidth={2.083} strokeLinecap="round" />
    <Ellipse cx={89.6} cy={126.3} rx={3.1} ry={3.1} stroke={outline} strokeWidth={1.389} />
  </>
));
