import {startDemoSite, type DemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {median, ms, switchOnSlowPhone} from './slowPhone';

const SESSIONS = 200;
const BLOCK = '[data-testid="AgendaDayView"] [data-testid^="Session."]';
const STAR = '[data-testid^="SessionStar."]';

const ROOMS = 8;
const DAY = 24 * 60;

/** Fills two days of an event, 8:00 to 20:00, with one session after the other in each room. */
const fillAgenda = ({site: {tables}}: DemoSite) => {
  const event = tables.all('Event').find(({id}) => tables.where('EventSession', 'event_id', id).length > 0)!;
  const [model] = tables.where('EventSession', 'event_id', event.id);
  tables.where('EventSession', 'event_id', event.id).forEach(({id}) => tables.remove('EventSession', id));
  const [room] = tables.where('Venue', 'location_id', event.loc_block_id);
  const rooms = Array.from({length: ROOMS}, () => tables.add('Venue', {...room, id: undefined}).id);

  const morning = new Date(`${String(event.start_date).slice(0, 10)}T08:00:00Z`).getTime();
  const timeOf = (minutes: number) => new Date(morning + minutes * 60_000).toISOString().slice(0, 19).replace('T', ' ');
  for (let i = 0; i < SESSIONS; i++) {
    const start = (i % 2) * DAY + Math.floor(i / 2 / ROOMS) * 55;
    tables.add('EventSession', {
      ...model,
      id: undefined,
      title: `Session ${i}`,
      start_time: timeOf(start),
      end_time: timeOf(start + 45),
      venue_id: rooms[Math.floor(i / 2) % ROOMS],
    });
  }
  return event;
};

/** Measures the timetable of a large event. */
export const measureAgenda = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: 200, site: 'private'});
  const event = fillAgenda(site);
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  const longestTaskIn = async (act: () => Promise<unknown>) => {
    await page.waitForTimeout(1500); // Let earlier work finish, which doesn't count.
    await phone.longestTask();
    await act();
    await page.waitForTimeout(300);
    return phone.longestTask();
  };
  try {
    await logIn(phone, site);
    await page.getByRole('button', {name: 'Menu'}).filter({visible: true}).click();
    await page.getByText('Events', {exact: true}).last().click();
    await page.getByTestId(`EventItem.${event.id}`).click();
    await page.getByTestId('AgendaMenu.Sessions').waitFor();
    await page.waitForTimeout(2000);

    const opening = await longestTaskIn(async () => {
      await page.getByTestId('AgendaMenu.Sessions').click();
      await phone.untilRendered(BLOCK);
    });
    const taps: number[] = [];
    for (let i = 0; i < 5; i++)
      taps.push(
        await longestTaskIn(() =>
          page
            .locator(STAR)
            .nth(10 + i)
            .click(),
        ),
      );
    const day = await longestTaskIn(() => page.getByRole('tab').nth(1).click());
    return [
      [`Opening an agenda with ${SESSIONS} sessions, longest task`, `${ms(opening)} (goal 100 ms)`],
      ['Marking one of them, longest task', `${ms(median(taps))} (goal 50 ms)`],
      ['Changing the day, longest task', `${ms(day)} (goal 100 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
