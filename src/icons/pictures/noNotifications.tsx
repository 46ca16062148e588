/*
 * Draws a bell with a soft shadow and a cross badge. The shadow is the bell's own path repeated in
 * ever darker greys, each copy scaled by `fitInto` to a box between an outer and an inner one. The
 * clapper and the knob are drawn before the white bell, which hides the parts that lie behind it.
 */
import {Ellipse, G, Path} from '#/platform/svg';

import {between, outline, white, type Box} from './parts';
import {picture} from './picture';

const bell =
  'M52.7 72a35.15 35.15 0 0 1 70.3 0v33c0 5 2 8 5.5 9.5a5.2 5.2 0 0 1-.7 10.3H48.6a5.2 5.2 0 0 1-.7-10.3C51 113 52.7 110 52.7 105z';
/**
 * The bounds of `bell`, needed by `fitInto`; change both together. The top, for example, is 72 −
 * 35.15 = 36.85.
 */
const bellBox: Box = [43.4, 36.85, 133, 124.8];

/**
 * From the outermost copy to the innermost. The colours also serve as React keys, so they must
 * differ.
 */
const shadowFills =
  '#FFF #FDFDFD #FCFCFC #FAFAFA #F9F9F9 #F8F7F7 #F6F6F6 #F5F5F5 #F4F4F4 #F3F3F3 #F2F2F2 #F1F1F1 #F0F0F0 #EFEFEF #EEE #EEEDEE #EDEDED #ECECEC #EBEBEB'.split(
    ' ',
  );

/** Fits the bell's outline into a box. */
const fitInto = ([left, top, right, bottom]: Box) => {
  // For the outermost box, 43 to 139, this is 96 / 89.6 ≈ 1.071.
  const scaleX = (right - left) / (bellBox[2] - bellBox[0]);
  const scaleY = (bottom - top) / (bellBox[3] - bellBox[1]);
  // SVG applies the scale first, which also moves the bell, so the translation subtracts the
  // scaled edge: 43 − 43.4 × 1.071 ≈ −3.5 puts the left side at 43.
  return `translate(${left - bellBox[0] * scaleX} ${top - bellBox[1] * scaleY}) scale(${scaleX} ${scaleY})`;
};

/**
 * Centre x and y, then the two radii. The x is also the React key, so no two dots may share it.
 */
const dots = [
  [30.4, 54.3, 2.46, 2.5],
  [146.8, 54.3, 2.46, 2.5],
  [57, 148.3, 2.46, 2.5],
  [125.7, 147.3, 2.46, 2.5],
  [159.6, 87.7, 1.23, 1.25],
  [109.5, 156.8, 1.23, 1.25],
  [103.5, 12.5, 1.02, 1.04],
];

/** A bell, crossed out. */
export const noNotifications = picture(180, ({linear, radial}) => (
  <>
    <Ellipse cx={90} cy={90} rx={87.488} ry={87.688} fill={white} stroke="#D8D9D8" strokeWidth={1.388} />
    <Ellipse cx={92.1} cy={140.5} rx={10.335} ry={10.31} fill={radial({from: '#ECEFF2', to: white, r: '146.199%'})} />
    <G>
      {shadowFills.map((fill, step) => (
        <Path
          key={fill}
          d={bell}
          fill={fill}
          transform={fitInto(between([43, 23, 139, 130], [57, 39, 126, 127], step / (shadowFills.length - 1)))}
        />
      ))}
    </G>
    {dots.map(([cx, cy, rx, ry]) => (
      <Ellipse key={cx} {...{cx, cy, rx, ry}} fill={radial({r: '146%'})} />
    ))}
    <G stroke={outline} strokeWidth={1.388}>
      <Ellipse cx={88.2} cy={136.5} rx={6.242} ry={6.249} fill={white} />
      <Ellipse cx={88.2} cy={29.8} rx={9.312} ry={9.373} fill={white} />
      <Path d={bell} fill={white} />
      <Path d="M89.7 39.7c8.5.6 15.3 5 19.9 12.4M59.3 114.97h16.3M102.6 114.97h28.6" />
      <Path d="M110.7 70v35" />
    </G>
    <Ellipse cx={123.2} cy={72.2} rx={19.544} ry={19.579} fill={linear({x1: '-0.102%', x2: '100.13%'})} />
    <Path
      d="M117 65.5l12.9 13M129.9 65.5l-12.9 13"
      stroke={white}
      strokeWidth={2.777}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
