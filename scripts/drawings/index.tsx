import type {ReactElement} from 'react';
import {renderToStaticMarkup} from 'react-dom/server';

import {AppConfig} from '../../src/core/config/AppConfig';
import {lineIcons} from '../../src/icons/icon';
import {Icons, type IconComponent} from '../../src/icons/Icons';
import {circle, dot} from '../../src/icons/outlines';
import {appPictures} from './app';
import {CardArrow, DemoServer, EnterAddress, MissingPicture, ScanCode, SurveyEmpty} from './pictures';

type Bitmap = {file: string; svg: string; scales: number[]};

const bitmap = (file: string, drawing: ReactElement, scales = [1, 2, 3]): Bitmap => ({
  file,
  svg: renderToStaticMarkup(drawing),
  scales,
});

const More = lineIcons({canvas: 28, colour: () => '#354052'})(
  circle(14, 14, 9.7),
  ...[9.5, 14, 18.5].map((x) => dot(x, 14)),
);

const tabs: Record<string, IconComponent> = {
  activities: Icons.Activities,
  calendar: Icons.Calendar,
  cases: Icons.Cases,
  contributions: Icons.Contributions,
  donations: Icons.Donations,
  events: Icons.Events,
  groups: Icons.Groups,
  memberships: Icons.Memberships,
  news: Icons.News,
  notes: Icons.Notes,
  petitions: Icons.Petitions,
  profile: Icons.SelectContactIndividual,
  relationships: Icons.Relationships,
  surveys: Icons.Surveys,
  tags: Icons.Tags,
  'more-tab': More,
};

/** Returns a tab's icon in the tab bar's colours: the feature's own, and one with bolder lines for the selected tab. */
const tabIcon = (file: string, Icon: IconComponent): Bitmap[] => {
  const {tabIconColor, main} = AppConfig.colors;
  // The survey's icon is small on its canvas, so it is enlarged to match the others.
  const side = Icon === Icons.Surveys ? 22 : 28;
  const edge = (28 - side) / 2;
  const icon = bitmap(file, <Icon width={28} height={28} viewBox={`${edge} ${edge} ${side} ${side}`} />);
  const paint = (colour: string, weight: number) =>
    icon.svg
      .replaceAll('"#354052"', `"${colour}"`)
      .replaceAll('stroke-width="1.5"', `stroke-width="${(weight * side) / 28}"`);
  return [
    {...icon, svg: paint(tabIconColor, 1.5)},
    {...icon, file: `${file}-active`, svg: paint(main, 2.1)},
  ];
};

const core = 'src/core/assets';
const flavour = 'src/shell/fernhop/assets';

/** All bitmaps of the app, with their paths and pixel densities. */
export const bitmaps: Bitmap[] = [
  ...Object.entries(tabs).flatMap(([tab, Icon]) => tabIcon(`${core}/tabs/${tab}`, Icon)),
  ...tabIcon(`${flavour}/tabs/profile-tab`, Icons.Contacts),
  bitmap(`${core}/startTooltips/start1`, <EnterAddress />),
  bitmap(`${core}/startTooltips/start2`, <ScanCode />),
  bitmap(`${core}/startTooltips/start3`, <DemoServer />),
  bitmap(`${core}/startTooltips/arrow-top-tooltip`, <CardArrow />),
  bitmap(`${core}/default-image`, <MissingPicture />),
  bitmap(`${flavour}/empty-states/survey-empty`, <SurveyEmpty />),
  ...Object.entries(appPictures).map(([name, drawing]) => bitmap(`${flavour}/app/${name}`, drawing, [1])),
];
