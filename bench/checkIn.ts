import {startDemoSite} from '../demo-site/server';
import {logIn} from '../e2e/logIn';
import {median, ms, switchOnSlowPhone} from './slowPhone';

const GUESTS = 1000;
const ROW = '[data-testid="CheckInList"] [data-testid^="CheckInRow."]';
const TAPS = 5;

/** Measures an event's check-in list: opening it, checking people in, searching for a name. */
export const measureCheckIn = async (): Promise<[string, string][]> => {
  const site = await startDemoSite({contacts: GUESTS + 200, site: 'private'});
  const {tables} = site.site;
  const {id: event_id} = tables.all('Event').find(({title}) => title === 'Summer fair')!;
  for (const {id} of tables.where('Contact', 'contact_type', 'Individual').slice(0, GUESTS)) {
    tables.add('Participant', {event_id, contact_id: id, status_id: '1', role_id: '1'});
  }
  const phone = await switchOnSlowPhone();
  const {page} = phone;
  const press = (testID: string) => page.getByTestId(testID).filter({visible: true}).click();
  const longestTaskIn = async (act: () => Promise<void>) => {
    await page.waitForTimeout(600);
    await phone.longestTask();
    await act();
    return phone.longestTask();
  };

  try {
    await logIn(phone, site);
    await page.getByRole('tab', {name: 'Contacts'}).click();
    await press('contacts.burger-button');
    await page.getByText('Events', {exact: true}).filter({visible: true}).click();
    await page.getByTestId('EventsList.all').getByText('Summer fair').click();
    await press('EventDetails.participants');
    await page.waitForTimeout(3000);

    const opening = await longestTaskIn(async () => {
      await press('ParticipantList.check-in');
      await phone.untilRendered(ROW);
    });
    await page.waitForTimeout(2000);
    const taps: number[] = [];
    for (let i = 0; i < TAPS; i++) {
      // Located beforehand, since that takes longer than the tap that is measured.
      const {x, y} = (await page.locator(ROW).nth(i).boundingBox())!;
      taps.push(await longestTaskIn(() => page.touchscreen.tap(x + 100, y + 20)));
    }
    const arrived = tables.where('Participant', 'event_id', event_id).filter(({status_id}) => status_id === '2');
    if (arrived.length < TAPS) throw new Error('Nobody was checked in.');
    await press('CheckInList.search-button');
    const keys: number[] = [];
    for (const key of 'anna') keys.push(await longestTaskIn(() => page.keyboard.press(key)));
    return [
      [`Opening the check-in list with ${GUESTS} guests, longest task`, `${ms(opening)} (goal 100 ms)`],
      ['Checking a guest in, longest task', `${ms(median(taps))} (goal 50 ms)`],
      ['Key pressed in the search for a guest, longest task', `${ms(median(keys))} (goal 50 ms)`],
    ];
  } finally {
    await phone.switchOff();
    await site.close();
  }
};
