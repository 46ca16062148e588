import {scaleLinear, scalePoint} from 'd3-scale';
import {line} from 'd3-shape';
import dayjs from 'dayjs';

import type {ChartPeriod} from './barChartLayout';

/** A line: its colour, a value for each date, and its name. */
export type LineSeries = {svg: {stroke: string}; data: (number | string)[]; type?: string};

type Point = {x: number; y: number | null};

const patterns: Record<string, string> = {months: 'MMM YYYY', years: 'YYYY', weeks: 'DD MMM', days: 'DD.MM'};

/** Returns the label of a date below the chart. */
export const labelOf = (date: string, period: ChartPeriod) =>
  Object.hasOwn(patterns, period) ? dayjs(date).format(patterns[period]) : String(date);

/** With more dates than this, labels that would overlap are left out. */
const ALL_LABELS = 16;
const LABEL_HEIGHT = 16;

const padding = {top: 30, bottom: 90, left: 50, right: 30};

const readValue = (value?: number | string) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? null : number;
};

const toPath = line<Point>(
  ({x}) => x,
  ({y}) => y ?? 0,
).defined(({y}) => y !== null);

/** Returns the positions of the lines, axes and labels of a line chart of this size. */
export const layOutLines = (
  {data, dates, period}: {data: LineSeries[]; dates: string[]; period: ChartPeriod},
  {width, height}: {width: number; height: number},
) => {
  const area = {
    left: padding.left,
    right: Math.max(width - padding.right, padding.left + 1),
    top: padding.top,
    bottom: height - padding.bottom,
  };
  const values = data.flatMap((series) => series.data.map(readValue)).filter((value) => value !== null);
  const lowest = values.reduce((low, value) => Math.min(low, value), 0);
  const highest = values.reduce((high, value) => Math.max(high, value), 0);

  const x = scalePoint(dates.keys(), [area.left, area.right]);
  const y = scaleLinear([lowest, highest || (lowest ? 0 : 1)], [area.bottom, area.top]).nice();

  const step = dates.length > 1 ? x.step() : LABEL_HEIGHT;
  const every = dates.length > ALL_LABELS ? Math.ceil(LABEL_HEIGHT / step) : 1;

  const lines = data.map(({svg, data: counts}) => {
    const points = dates.map((_, i) => ({x: x(i) ?? area.left, y: readValue(counts[i])}));
    const places = points.map((point) => ({x: point.x, y: point.y === null ? null : y(point.y)}));
    // A value without neighbours isn't part of any line, so it is shown as a dot.
    const dots = places.filter((place, i) => place.y !== null && !places[i - 1]?.y && !places[i + 1]?.y);
    return {stroke: svg.stroke, path: toPath(places) ?? '', dots: dots as {x: number; y: number}[]};
  });

  return {
    area,
    lines,
    dateTicks: dates.flatMap((date, i) => (i % every ? [] : [{x: x(i) ?? area.left, label: labelOf(date, period)}])),
    // The values count members, so there are no fractions.
    valueTicks: y
      .ticks(5)
      .filter(Number.isInteger)
      .map((value) => ({y: y(value), label: String(value)})),
  };
};
