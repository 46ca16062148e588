import {AppConfig} from '#/core/config/AppConfig';
import {capitalize} from '#/core/utils/StringUtils';
import {sameId, type AnyRecord, type Id} from '#/core/utils/values';

type Point = {count: number | string; first_date: string};
/** Points by membership type id, either as a list or as a map. */
type SeriesByType = Record<string, Point[] | Record<string, Point>>;

type ChartSeries = {svg: {stroke: string}; data: number[]; type?: string; date: string[]};

type CaseStatistic = {status: string; amount: number | string};

/** If there are more parts than colours, the colours are repeated. */
const colorAt = (module: 'cases' | 'memberships', position: number) => {
  const colors: string[] = (AppConfig as AnyRecord)[module].chartColors;
  return colors[position % colors.length];
};

/** Ascending by id, which is also the order of the lines' colours. */
const inOrder = (series: SeriesByType) =>
  Object.entries(series)
    .map(([typeId, points]) => [typeId, Object.values(points)] as const)
    .sort(([a], [b]) => Number(a) - Number(b));

const counts = (points: Point[]) => points.map(({count}) => Number(count));

export const prepareDataForMembershipChart = (
  series: SeriesByType = {},
  types: {id: Id; name: string}[] = [],
): ChartSeries[] =>
  inOrder(series).map(([typeId, points], i) => ({
    svg: {stroke: colorAt('memberships', i)},
    data: counts(points),
    type: types.find(({id}) => sameId(id, typeId))?.name,
    date: points.map((point) => point.first_date),
  }));

export const prepareDataForCasesDashboard = <Row extends CaseStatistic>(rows: Row[]) =>
  rows
    .map((row, i) => ({
      ...row,
      amount: Number(row.amount),
      label: capitalize(row.status),
      color: colorAt('cases', i),
    }))
    .filter(({amount}) => amount > 0);
