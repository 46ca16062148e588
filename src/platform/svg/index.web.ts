// @ts-expect-error: only browsers have it.
import {unstable_createElement as createElement} from 'react-native';
import type * as Shapes from 'react-native-svg';

// Browsers have the same elements, with the same names and properties.
const element = <Name extends keyof typeof Shapes>(name: string) => name as unknown as (typeof Shapes)[Name];

export const Circle = element<'Circle'>('circle');
export const Defs = element<'Defs'>('defs');
export const Ellipse = element<'Ellipse'>('ellipse');
export const G = element<'G'>('g');
export const Line = element<'Line'>('line');
export const LinearGradient = element<'LinearGradient'>('linearGradient');
export const Path = element<'Path'>('path');
export const RadialGradient = element<'RadialGradient'>('radialGradient');
export const Rect = element<'Rect'>('rect');
export const Stop = element<'Stop'>('stop');
export const Text = element<'Text'>('text');

/** Only the root accepts a view's props, such as a style, a test id or a label. */
export const Svg = (props: Shapes.SvgProps) => createElement('svg', props);
