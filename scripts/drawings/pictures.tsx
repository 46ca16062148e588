import type {ReactNode} from 'react';
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';

import {emblem} from '../../src/icons/drawings/emblem';
import {qrCode} from '../../src/icons/drawings/shared';
import {box, circle} from '../../src/icons/outlines';
import {CrossBadge, outline, SheetShadow, sparkles, white} from '../../src/icons/pictures/parts';
import {picture, type Paints} from '../../src/icons/pictures/picture';
import {Browser, cardColour, TextLines} from './browser';

const stage = {width: 220, height: 144, viewBox: '0 0 220 144'};

const onStage = (draw: (paints: Paints) => ReactNode) => {
  const Picture = picture(220, draw);
  return function OnStage() {
    return <Picture {...stage} />;
  };
};

/** The site's address, as the browser shows it. */
export const EnterAddress = onStage(({linear, link}) => (
  <Browser>
    <TextLines d="M34 62h70M34 76h120M34 90h96M34 104h112" />
    <Path d={box(56, 15, 134, 14, 7)} fill={white} stroke={linear()} strokeWidth={2} />
    <Path d="M66 22h56" stroke={linear({x1: 66, x2: 122, y1: 22})} strokeWidth={3.5} strokeLinecap="round" />
    <Path d="M129 18v8" stroke={link} strokeWidth={1.6} strokeLinecap="round" />
    <G transform="translate(128 30) scale(1.5)">
      <Path
        d="M0 0l4.6 13.5 2.6-5.3 5.5-2.2z"
        fill={linear()}
        stroke={white}
        strokeWidth={1.2}
        strokeLinejoin="round"
      />
    </G>
  </Browser>
));

/** A phone that scans the QR code in the corner of the site. */
export const ScanCode = onStage(({linear}) => (
  <Browser>
    <TextLines d="M34 52h86M34 66h60M34 80h76M34 94h48M34 108h64" />
    <Path d={box(60, 17, 126, 10, 5)} stroke={outline} strokeWidth={1.4} />
    <G transform="translate(158 84) scale(1.45)">
      <Path d={qrCode} stroke={linear()} strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round" />
    </G>
    <G transform="translate(106 44)">
      <Path d={box(0, 0, 46, 84, 7)} fill={white} stroke={outline} strokeWidth={1.4} />
      <Path d="M19 6h8" stroke={outline} strokeWidth={1.8} strokeLinecap="round" />
      <Path d={box(5, 12, 36, 58, 2)} fill="#EEF3F7" />
      <G transform="translate(11 29)">
        <Path d={qrCode} stroke={linear()} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
      </G>
      <Path
        d="M9 33v-6h6M31 27h6v6M37 49v6h-6M15 55H9v-6"
        stroke={linear()}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={23} cy={77} r={2.6} stroke={outline} strokeWidth={1.4} />
    </G>
  </Browser>
));

/** A site to try the app with. */
export const DemoServer = onStage(({linear}) => (
  <Browser>
    <Path d={box(60, 17, 126, 10, 5)} stroke={outline} strokeWidth={1.4} />
    <G transform="translate(78 46) scale(.66)">
      <Path d={Object.values(emblem).join('')} fill={linear()} fillRule="nonzero" />
    </G>
    <TextLines d="M34 60h30M34 74h24M34 88h30M158 60h28M158 74h22M158 88h28" />
  </Browser>
));

/** A questionnaire without questions, in the style of the other empty states. */
export const SurveyEmpty = picture(180, ({link, linear, radial}) => (
  <>
    <Circle cx={90} cy={89} r={87.5} fill={white} stroke="#D8D8D8" strokeWidth={1.402} />
    <SheetShadow outer={[61, 41, 135, 146]} inner={[84, 74, 112, 114]} steps={84} tint="#ADB7BA" />
    <Path d={box(54, 36, 74, 98, 5)} fill={white} stroke={outline} strokeWidth={1.402} />
    <Path d={box(76, 30, 30, 12, 4)} fill={linear()} stroke={white} strokeWidth={1.4} />
    <G stroke={outline} strokeWidth={1.752}>
      <Path d={circle(71, 62, 4.5) + circle(71, 80, 4.5) + circle(71, 98, 4.5)} />
      <Path d="M83 62h33M83 80h33M83 98h33M83 116h17" />
    </G>
    <CrossBadge x={51} y={97.3} fill={linear()} />
    {sparkles(link, [149, 52, 2.4], [33, 52, 2.4], [98, 17, 1], [30, 128, 1.2], [92, 160, 1])}
    {sparkles(() => radial(), [152.8, 125, 2], [161, 90, 1.2])}
  </>
));

/** Shown in place of a picture whose name the app doesn't know. */
export const MissingPicture = picture(120, () => (
  <>
    <Rect width={120} height={120} rx={8} fill="#EBECF0" />
    <G transform="translate(18 18) scale(3)" stroke="#AEB4B7" strokeWidth={1.2} strokeLinejoin="round">
      <Path d={box(5, 6.5, 18, 15, 2.5) + circle(10, 11.5, 1.7)} />
      <Path d="M5.5 19.5l5-4.2 3.3 3 4-4.5 5 4.7" strokeLinecap="round" />
    </G>
  </>
));

/** Points from a first-use card to what it explains, in the card's colour. */
export const CardArrow = () => (
  <Svg width={16} height={8} viewBox="0 0 16 8">
    <Path d="M0 8 6.9.9a1.5 1.5 0 0 1 2.2 0L16 8z" fill={cardColour} />
  </Svg>
);
