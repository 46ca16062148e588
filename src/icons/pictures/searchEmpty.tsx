/*
 * Draws an empty search result from shapes in a fixed coordinate space of 180 units. The picture
 * helper hands the callback two colours and a function that makes gradients, whose results serve
 * as fills and strokes. Shapes are painted in the order written, so the glass has to follow the
 * notepad it lies on.
 */
import {Circle, Ellipse, G, Path} from '#/platform/svg';

import {box} from '../outlines';
import {outline, Person, SheetShadow, sparkles, white} from './parts';
import {picture} from './picture';

/** A notepad under a magnifying glass. */
export const searchEmpty = picture(180, ({link, second, linear}) => {
  // Kept in a variable because the largest figure and the sparkles use the same gradient, while
  // the calls inside the JSX serve one shape each.
  const shared = linear();
  // Set on the group and inherited by its four rings, which start at y 58.1, 70, 81.9 and 93.8.
  const rings = linear();
  return (
    <>
      <Circle cx={90} cy={89} r={88} fill={white} stroke="#D8D8D8" strokeWidth={1.408} />
      <SheetShadow outer={[33, 46, 140, 117]} inner={[58, 61, 119, 102]} steps={69} tint="#C7BCE3" />
      <Path d={box(40.5, 47, 90.7, 63.1, 2)} fill={white} stroke={outline} strokeWidth={1.408} />
      <Path d="M57 64.6h62.1M57 76.6h62.1M57 88.6h43.4" stroke={outline} strokeWidth={1.76} />
      <G stroke={rings} strokeWidth={1.408}>
        {[0, 1, 2, 3].map((ring) => (
          <Path key={ring} d={`M40.5 ${58.1 + ring * 11.9}a5.7 4.25 0 1 0 5.7 4.25`} />
        ))}
      </G>
      <Ellipse cx={97.5} cy={99.7} rx={25} ry={25.2} stroke={linear()} strokeWidth={5.983} />
      <Path d="M111.3 121.3 135 160" stroke={linear({from: second, to: link})} strokeWidth={5.983} />
      <Person x={38} y={132} head={2} shoulders={10} fill={shared} shouldersFill={linear()} />
      <Person x={74} y={25} head={1} shoulders={5} fill={linear()} />
      <Person x={134} y={29} head={1.4} shoulders={5.6} fill={linear()} />
      <Person x={160} y={86} head={1.5} shoulders={5.6} fill={linear()} />
      {sparkles(shared, [16, 82, 1.5], [147, 128, 2])}
    </>
  );
});
