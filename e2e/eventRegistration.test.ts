import {serverTime} from '../demo-site/site/clock';
import {findEvent} from './openEvent';
import {until} from './until';
import {untilCodeLoaded} from './untilCodeLoaded';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360}});

/** A visit to the site's page leaves steps in a browser's history, so Back is pressed in the app. */
const back = async () => {
  await stage.phone.rest();
  await stage.page.getByRole('button', {name: 'Back', exact: true}).filter({visible: true}).last().click();
};
const payment = () => stage.page.frameLocator('[data-testid=PaymentPage]');
const untilCodeShows = () =>
  stage.page.waitForFunction(() => {
    const picture = document.querySelector<HTMLImageElement>('[data-testid="ParticipantTicket"] img');
    return Boolean(picture?.complete && picture.naturalWidth);
  });

it('registers with a choice of prices, pays, and shows the ticket where there is no connection', async () => {
  const page = await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.text(/£ 40\.00 \//).waitFor(); // What was asked for before the connection goes may still come.
  // Nobody registers by prices that may be old, or free of charge.
  await page.route(/FernhopGetPriceSetByEvent/, (route) => route.abort());
  await stage.press('EventDetails.registerButton');
  await stage.shown('EventRegistration.retry').waitFor();
  expect(await stage.shown('EventRegistration.registerButton').isDisabled()).toBe(true);
  await page.unroute(/FernhopGetPriceSetByEvent/);
  await stage.press('EventRegistration.retry');
  await stage.text('One day - £ 25.00').click();
  const more = page.getByRole('button', {name: 'Lunch +'});
  await more.click();
  await more.click();
  await page.getByTestId('TotalRow').getByText('£ 38').waitFor();

  await stage.press('EventRegistration.registerButton');
  await payment().getByText('£ 38.00').waitFor();
  await payment().getByRole('button', {name: 'Pay', exact: true}).click();
  await stage.text('You have been successfully registered for the event').waitFor();
  await stage.text('Back to event').click();

  await stage.text(/You already registered on/).waitFor();
  await untilCodeLoaded(page, 'ParticipantTicket');
  await until(() => stage.site.requests.some(({path}) => path.includes('ticket-'))); // Its picture.
  await stage.phone.wait(300);
  await stage.phone.setOnline(false);
  await stage.press('EventDetails.ticketButton');
  await stage.text('Kwame Hughes').waitFor();
  await untilCodeShows();
});

it('keeps the place of somebody who leaves while they pay at their bank, and lets them pay after all', async () => {
  await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  await payment().getByRole('link', {name: 'Pay at my bank'}).click();
  await payment().getByText('Your bank').waitFor();
  await back();
  await stage.text(/You already registered on/).waitFor();
  await stage.text(/Pending from pay later/).waitFor();
  await stage.shown('EventDetails.ticketButton').waitFor();

  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  await payment().getByRole('button', {name: 'Pay', exact: true}).click();
  await stage.text('You have been successfully registered for the event').waitFor();
  await stage.text('Back to event').click();
  await stage.text(/You already registered on/).waitFor();
  expect(await stage.shown('EventDetails.registerButton').count()).toBe(0);
});

it('offers no second payment to who has left while they paid', async () => {
  const page = await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  // The site takes the money, but its thanks don't come.
  stage.site.next({path: '_qf_ThankYou_display', answer: 'silence', afterwards: true});
  await payment().getByRole('button', {name: 'Pay', exact: true}).click({noWaitAfter: true});
  await until(() => stage.site.requests.some(({query}) => query._qf_ThankYou_display));
  // Until the site has told whether they have a place, nobody knows.
  await page.route(/entity=Event&/, (route) => route.abort());
  await back();
  await stage.shown('EventRegistration.retry').waitFor();
  expect(await stage.shown('EventRegistration.registerButton').isDisabled()).toBe(true);
  await page.unroute(/entity=Event&/);
  await stage.press('EventRegistration.retry');
  await stage.text('You have been successfully registered for the event').waitFor();
});

it('goes on with a payment when the connection is back', async () => {
  await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  const pay = payment().getByRole('button', {name: 'Pay', exact: true});
  await pay.waitFor();
  // By the keyboard: the strip that tells of the connection moves the button while a click is on its way.
  const pressPay = () => pay.press('Enter', {noWaitAfter: true});
  await stage.phone.setOnline(false);
  await pressPay();
  await stage.text('Failed to retrieve data').waitFor();
  await stage.phone.setOnline(true);
  await pressPay();
  await stage.text('You have been successfully registered for the event').waitFor();
});

it('closes the registration in time, though the page stays open', async () => {
  const {site} = stage.site;
  const event = site.tables.all('Event').find(({title}) => title === 'Walk along the river')!;
  const end = serverTime(site.profile.utcOffset, new Date(Date.now() + 30 * 60_000));
  site.tables.change('Event', event, {registration_end_date: end});
  const {page} = await stage.switchOn();
  await page.clock.install();
  await stage.logIn('member');
  await findEvent(stage, 'Walk along the river');
  await stage.shown('EventDetails.registerButton').waitFor();
  await page.clock.fastForward('35:00');
  await stage.shown('EventDetails.registerButton').waitFor({state: 'detached'});
});
