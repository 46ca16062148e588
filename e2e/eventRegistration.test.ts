import {serverTime} from '../demo-site/site/clock';
import {findEvent} from './openEvent';
import {until} from './until';
import {untilCodeLoaded} from './untilCodeLoaded';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360}});

/** Presses the app's own Back button, since the payment page adds entries to the browser's history. */
const back = () => stage.page.getByRole('button', {name: 'Back', exact: true}).filter({visible: true}).last().click();
const payment = () => stage.page.frameLocator('[data-testid=PaymentPage]');
const untilCodeShows = () =>
  stage.page.waitForFunction(() => {
    const picture = document.querySelector<HTMLImageElement>('[data-testid="ParticipantTicket"] img');
    return Boolean(picture?.complete && picture.naturalWidth);
  });

it('registers with selected prices, pays, and shows the ticket without a connection', async () => {
  const page = await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.text(/£ 40\.00 \//).waitFor(); // Otherwise these prices could arrive after all.
  // Registering is impossible until the current prices have been fetched.
  await page.route(/FernhopGetPriceSetByEvent/, (route) => route.abort());
  await stage.press('EventDetails.registerButton');
  await stage.shown('retryButton').waitFor();
  expect(await stage.shown('EventRegistration.registerButton').isDisabled()).toBe(true);
  const placeOfTitle = () => stage.shown('EventRegistration').getByTestId('TitleRow.title').boundingBox();
  const place = await placeOfTitle();
  await page.unroute(/FernhopGetPriceSetByEvent/);
  await stage.press('retryButton');
  await stage.text('One day - £ 25.00').waitFor();
  expect(await placeOfTitle()).toEqual(place); // The retry button moves nothing above it.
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
  await until(() => stage.site.requests.some(({path}) => path.includes('ticket-'))); // The ticket's picture.
  await stage.phone.wait(300);
  await stage.phone.setOnline(false);
  await stage.press('EventDetails.ticketButton');
  await stage.text('Kwame Hughes').waitFor();
  await untilCodeShows();
});

it('reserves a place for a user who leaves while paying at their bank, and lets them pay later', async () => {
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

it('offers no second payment to a user who has left the page while paying', async () => {
  const page = await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  // The payment succeeds, but the confirmation page doesn't arrive.
  stage.site.next({path: '_qf_ThankYou_display', answer: 'silence', afterwards: true});
  await payment().getByRole('button', {name: 'Pay', exact: true}).click({noWaitAfter: true});
  await until(() => stage.site.requests.some(({query}) => query._qf_ThankYou_display));
  // The form stays disabled until the app knows whether the user is registered.
  await page.route(/entity=Event&/, (route) => route.abort());
  await back();
  await stage.shown('retryButton').waitFor();
  expect(await stage.shown('EventRegistration.registerButton').isDisabled()).toBe(true);
  await page.unroute(/entity=Event&/);
  await stage.press('retryButton');
  await stage.text('You have been successfully registered for the event').waitFor();
});

it('continues a payment when the connection is back', async () => {
  await stage.logIn('member');
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('EventDetails.registerButton');
  await stage.press('EventRegistration.registerButton');
  const pay = payment().getByRole('button', {name: 'Pay', exact: true});
  await pay.waitFor();
  // Pressed by keyboard, since the offline strip moves the button and a click could miss it.
  const pressPay = () => pay.press('Enter', {noWaitAfter: true});
  await stage.phone.setOnline(false);
  await pressPay();
  await stage.text('Failed to retrieve data').waitFor();
  await stage.phone.setOnline(true);
  await pressPay();
  await stage.text('You have been successfully registered for the event').waitFor();
});

it('closes the registration at its end, even on an open page', async () => {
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
