import {Circle, Path} from '#/platform/svg';

import {disabledGrey, main, white} from '../colours';
import {icon, type IconProps} from '../icon';
import {box, circle} from '../outlines';

// Status marks: solid shapes with clear silhouettes, since they are small.

const canvas = '0 0 22 22';
const fixed = {width: 22, height: 22};
const ring = circle(11, 11, 9) + circle(11, 11, 7.2);

export const StatusCancelled = icon(canvas, fixed, ({red}) => (
  <Path
    d={`${ring}M8.67 7.4 11 9.73l2.33-2.33 1.27 1.27L12.27 11l2.33 2.33-1.27 1.27L11 12.27 8.67 14.6 7.4 13.33 9.73 11 7.4 8.67z`}
    fill={red ? '#D50000' : '#FF9500'}
    fillRule="evenodd"
  />
));

export const StatusDone = icon(canvas, fixed, () => (
  <Path d={`${ring}M9.8 14.9 6.5 11.6l1.27-1.27 2.03 2.03 4.43-4.43L15.5 9.2z`} fill="#2E9E5B" fillRule="evenodd" />
));

export const StatusPlanned = icon(canvas, fixed, () => (
  <Path d={`${ring}M10.1 6.5h1.8v4.13l2.7 2.7-1.27 1.27-3.23-3.23z`} fill={main()} fillRule="evenodd" />
));

export const StatusOverdue = icon(canvas, fixed, () => (
  <Path d={`${ring}M10.1 6.5h1.8v5.5h-1.8z${circle(11, 14.5, 1.1)}`} fill="#D50000" fillRule="evenodd" />
));

/** For a status that the app doesn't know: a ring with a dot. */
export const StatusOther = icon(canvas, fixed, () => (
  <Path d={ring + circle(11, 11, 3)} fill="#919DB5" fillRule="evenodd" />
));

/** Two arcs of a ring with gaps at twelve and at about four o'clock. */
const arcs = (() => {
  const at = (radius: number, degrees: number) => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return `${(11 + radius * Math.cos(angle)).toFixed(2)} ${(11 + radius * Math.sin(angle)).toFixed(2)}`;
  };
  const arc = (from: number, to: number) => {
    const large = to - from > 180 ? 1 : 0;
    return `M${at(9, from)}A9 9 0 ${large} 1 ${at(9, to)}L${at(6.3, to)}A6.3 6.3 0 ${large} 0 ${at(6.3, from)}z`;
  };
  return arc(7.5, 112.5) + arc(127.5, 352.5);
})();

export const StatusInProgress = icon(canvas, fixed, () => <Path d={arcs} fill={main()} />);

const choice = ({disabled}: IconProps) => (disabled ? disabledGrey : main());

export const CheckIcon = icon(canvas, fixed, (props) => (
  <Path
    d={`${circle(11, 11, 11)}M4.3 12.5 5.7 11.1l2.6 2.5L15.8 7.3 17.2 8.7 8.3 16.4z`}
    fill={choice(props)}
    fillRule="evenodd"
  />
));

/** Marks the selected row of a list. It is a tick, not a circle. */
export const RadioButton = icon('0 0 20 20', {width: 24, height: 24}, (props) => (
  <Path
    d="M1.55 11.25a1.06 1.06 0 0 1 1.5-1.5l4.72 4.73L17.93 3.56a1.06 1.06 0 0 1 1.55 1.45L8.57 16.73a1.06 1.06 0 0 1-1.53.03z"
    fill={choice(props)}
  />
));

export const OvalPrimaryButton = icon('0 0 12 12', {width: 5, height: 5}, () => (
  <Circle cx={6} cy={6} r={5} fill={white} stroke={main()} strokeWidth={2} />
));

/** Badges over the picture of the contact who changed a record. */
const badge = (outlines: string) =>
  icon('0 0 20 20', {size: 20}, () => (
    <>
      <Circle cx={10} cy={10} r={9.25} fill={main()} stroke={white} strokeWidth={1.5} />
      <Path d={outlines} stroke={white} strokeWidth={1.3} strokeLinecap="round" strokeLinejoin="round" />
    </>
  ));

export const NewActivity = badge('M5.7 8l1 1 1.8-2M5.7 12.5l1 1 1.8-2M10.8 8.2h3.5M10.8 12.7h3.5');
export const NewCase = badge(`${box(5.5, 7.7, 9, 6.5, 1.2)}M8.3 7.7V6.5a.8.8 0 0 1 .8-.8h1.8a.8.8 0 0 1 .8.8v1.2`);
export const NewEvent = badge(`${box(5.8, 6.5, 8.4, 7.7, 1.2)}M5.8 9.3h8.4M8.2 5.5v1.5M11.8 5.5v1.5`);
