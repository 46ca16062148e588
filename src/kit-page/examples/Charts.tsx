/*
 * Feeds the charts and the summary with made-up figures, from none at all to 400 points. Small
 * helpers build the dates, amounts and curves, and the examples combine them into the shapes that
 * the components accept. All figures are computed from fixed numbers, so each render shows the
 * same chart. The edge cases are single values, negative ones, huge ones and text that is no
 * number.
 */
import {ScrollView} from 'react-native';

import {BarChart} from '#/ui-kit/charts/BarChart';
import type {MoneyPeriod} from '#/ui-kit/charts/barChartLayout';
import {LineChart} from '#/ui-kit/charts/LineChart';
import {RingChart} from '#/ui-kit/charts/RingChart';
import {Summary} from '#/ui-kit/lists/Summary';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * Date.UTC carries surplus days into the next month, so day(31) is 2026-02-01 and day(399) is
 * 2027-02-04. Building and printing both use UTC, as local midnight could print as the day before.
 */
const day = (i: number) => new Date(Date.UTC(2026, 0, 1 + i)).toISOString().slice(0, 10);
const month = (i: number) => new Date(Date.UTC(2026, i, 1)).toISOString().slice(0, 10);

/**
 * The period starts and ends on the same date. The amount is passed both as a number and as text,
 * so 820.5 euros also arrive as "EUR 820.50".
 */
const money = (first: string, amounts: [string, number][]): MoneyPeriod => ({
  first_date: first,
  second_date: first,
  amounts: amounts.map(([currency, amount]) => ({
    currency,
    amount,
    formattedAmount: `${currency} ${amount.toLocaleString('en', {minimumFractionDigits: 2})}`,
  })),
});

/**
 * Values swing between 5 and 35 around 20 and repeat after about 19 points. The shift, in radians,
 * moves the curve sideways so that two series don't coincide.
 */
const wave = (length: number, shift: number) =>
  Array.from({length}, (_, i) => Math.round(20 + 15 * Math.sin(i / 3 + shift)));

const dates = (length: number) => Array.from({length}, (_, i) => day(i));

export const examples: Example[] = [
  {
    name: 'BarChart, months',
    // The months hold three, one and two currencies, and one amount is zero, so the groups of bars
    // differ in size.
    Component: () => (
      <BarChart
        period="months"
        data={[
          money(month(0), [
            ['USD', 1250],
            ['EUR', 820.5],
            ['UAH', 40000],
          ]),
          money(month(1), [['EUR', 3000]]),
          money(month(2), [
            ['USD', 12],
            ['EUR', 0],
          ]),
        ]}
      />
    ),
  },
  {name: 'BarChart, one value', Component: () => <BarChart period="years" data={[money(month(0), [['EUR', 99]])]} />},
  {
    name: 'BarChart, negative',
    // One bar lies below zero, and the largest is over 400,000 times the size of the middle one,
    // which strains the scale and the labels.
    Component: () => (
      <BarChart
        period="days"
        data={[money(day(0), [['EUR', -500]]), money(day(1), [['EUR', 300]]), money(day(2), [['EUR', 123456789]])]}
      />
    ),
  },
  {name: 'BarChart, none', Component: () => <BarChart period="days" data={[]} />},
  {
    name: 'BarChart, 400',
    height: 300,
    // Amounts climb from 0 to 3990 in steps of 10.
    Component: () => (
      <ScrollView>
        <BarChart period="weeks" data={dates(400).map((date, i) => money(date, [['EUR', i * 10]]))} />
      </ScrollView>
    ),
  },
  {
    name: 'LineChart',
    // The third series has strings, one of them not a number, and just four values for twelve
    // dates.
    Component: () => (
      <LineChart
        period="months"
        dates={Array.from({length: 12}, (_, i) => month(i))}
        data={[
          {svg: {stroke: '#007aff'}, type: 'General', data: wave(12, 0)},
          {svg: {stroke: '#11b556'}, type: samples.longWord, data: wave(12, 2)},
          {svg: {stroke: '#f79903'}, type: samples.ukrainian, data: ['3', '4', 'x', '8']},
        ]}
      />
    ),
  },
  {
    name: 'LineChart, one value',
    // With a single point, both the range of dates and the range of values are zero.
    Component: () => (
      <LineChart period="days" dates={[day(0)]} data={[{svg: {stroke: '#007aff'}, type: 'General', data: [7]}]} />
    ),
  },
  {name: 'LineChart, none', Component: () => <LineChart />},
  {
    name: 'LineChart, 400 with negative ones',
    // Taking 20 off moves the wave to between -15 and 15, so the line crosses zero many times.
    Component: () => (
      <LineChart
        period="weeks"
        dates={dates(400)}
        data={[{svg: {stroke: '#99019a'}, type: 'Balance', data: wave(400, 0).map((value) => value - 20)}]}
      />
    ),
  },
  {
    name: 'RingChart',
    // The amounts add up to 50, which makes the shares 24, 60, 2 and 14 percent. The third checks
    // that a sliver stays visible.
    Component: () => (
      <RingChart
        slices={[
          {label: 'Open', amount: 12, color: '#007aff'},
          {label: samples.ukrainian, amount: 30, color: '#11b556'},
          {label: 'Urgent', amount: 1, color: '#f79903'},
          {label: samples.longWord, amount: 7, color: '#99019a'},
        ]}
      />
    ),
  },
  {
    name: 'RingChart, one slice',
    Component: () => <RingChart slices={[{label: 'Open', amount: 3, color: '#007aff'}]} />,
  },
  {
    name: 'Summary, with links',
    // The ring is passed as a child. Values may be text or numbers, and here each has a handler.
    Component: () => (
      <Summary
        cells={[
          {
            caption: 'Type',
            values: [
              {text: 'housing support', onPress: nothing},
              {text: samples.longWord, onPress: nothing},
            ],
          },
          {caption: 'Open', values: [{text: 12, onPress: nothing}]},
          {caption: samples.ukrainian, values: [{text: 30, onPress: nothing}]},
        ]}
      >
        <RingChart slices={[{label: 'Open', amount: 12, color: '#007aff'}]} />
      </Summary>
    ),
  },
  {
    name: 'Summary, with a total of some days',
    // The figures agree with each other: 12,450 / 124.50 is 100 and 1,300 / 65 is 20, together the
    // total of 120.
    Component: () => (
      <Summary
        days={{startDate: Date.UTC(2025, 0, 1), endDate: Date.UTC(2025, 11, 31)}}
        cells={[
          {caption: 'Amount', values: [{text: '€ 12,450.00'}, {text: '$ 1,300.00'}]},
          {caption: 'Average amount', values: [{text: '€ 124.50'}, {text: '$ 65.00'}]},
        ]}
        total={{caption: 'Completed', value: 120}}
      />
    ),
  },
];
