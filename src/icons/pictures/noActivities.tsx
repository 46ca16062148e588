/*
 * Draws a sheet with a checklist on a soft shadow, with a cross badge over its edge and small
 * people around it. The first of the five rows has a tick, the other four an empty box centred on
 * their line by `y - 3.5`. `Person` and `CrossBadge` receive finished fill strings: the gradients
 * are created while the draw function runs, before `picture` freezes the definitions.
 */
import {Circle, G, Path} from '#/platform/svg';

import {box} from '../outlines';
import {CrossBadge, outline, Person, SheetShadow, white} from './parts';
import {picture} from './picture';

/** A checklist with one task ticked, crossed out. */
export const noActivities = picture(180, ({link, linear, radial}) => {
  // Puts the gradient's centre in the middle of the bottom edge, so the shoulders start with
  // `link` there and change towards the top. It is a function so that each figure gets its own
  // gradient.
  const fromFoot = () => radial({cy: '100%', r: '100%'});
  return (
    <>
      <Circle cx={90} cy={89} r={87.5} fill={white} stroke="#D8D8D8" strokeWidth={1.402} />
      <SheetShadow outer={[61, 41, 131, 142]} inner={[82, 72, 110, 112]} steps={84} tint="#ADB7BA" />
      <Path d={box(54.9, 38.2, 66.1, 93.7, 2)} fill={white} stroke={outline} strokeWidth={1.402} />
      <G stroke={outline} strokeWidth={1.752}>
        <Path d="M81.6 59.4H112M81.6 71.7H112M81.6 84H112M81.6 95.9H112M81.6 109.9h15" />
        {[71.7, 84, 95.9, 109.9].map((y) => (
          <Path key={y} d={box(69.6, y - 3.5, 7, 7)} />
        ))}
      </G>
      <CrossBadge x={51} y={97.3} fill={radial()} />
      <Person x={32.5} y={52.1} head={2.4} shoulders={11.2} fill={radial()} shouldersFill={fromFoot()} />
      <Person x={98.8} y={17.3} head={1} shoulders={5.6} fill={radial()} shouldersFill={fromFoot()} />
      <Path d="M69.2 55.7l3.9 3.5 6.6-6.6" stroke={outline} strokeWidth={1.752} />
      <Person x={149} y={52.1} head={2.4} shoulders={11.2} fill={link} />
      <Person x={34} y={135} head={1.25} shoulders={5.6} fill={link} />
      <Person x={93} y={158} head={1} shoulders={5} fill={link} />
      <Person x={163} y={90} head={1} shoulders={5} fill={link} />
      <Person x={152.8} y={124.9} head={1.4} shoulders={5.6} fill={linear()} shouldersFill={linear()} />
    </>
  );
});
