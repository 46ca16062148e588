import {measureAgenda} from './agenda';
import {measureCalendar} from './calendar';
import {measureCheckIn} from './checkIn';
import {measureContacts} from './contacts';
import {measureContributions} from './contributions';
import {measureGroups} from './groups';
import {measureScrolling} from './scrolling';
import {measureSizes} from './sizes';
import {measureStart} from './start';

/** Prints one line per figure, with its goal if there is one. */
const print = (figures: [string, string][]) =>
  figures.forEach(([name, value]) => console.log(`${name.padEnd(57)} ${value}`));

const main = async () => {
  console.log('\nIn Chromium slowed four times:\n');
  print(await measureStart());
  print(await measureCalendar());
  print(await measureContacts());
  print(await measureContributions());
  print(await measureGroups());
  print(await measureCheckIn());
  print(await measureScrolling());
  print(await measureAgenda());
  console.log('\nBundles:\n');
  print(measureSizes());
};

void main();
