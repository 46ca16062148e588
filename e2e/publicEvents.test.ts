import {openEvent} from './openEvent';
import {until} from './until';
import {usePhone} from './usePhone';
import {visit} from './visit';

const stage = usePhone({site: {site: 'main', contacts: 60}, phone: {width: 360}});

const openRegistration = async () => {
  const phone = await stage.switchOn();
  await visit(phone, stage.site);
  await stage.text('Skip').click();
  await openEvent(stage, 'Walk along the river');
  await stage.press('EventDetails.registerButton');
  return phone;
};

const fillIn = async () => {
  await stage.type('EventRegistration.firstName', ' Ada ');
  await stage.type('EventRegistration.secondName', 'Visitor');
  await stage.type('EventRegistration.email', 'ada@example.org');
};

it("keeps a visitor's registration and ticket after a restart, even if the site can't be reached", async () => {
  const phone = await openRegistration();
  await stage.press('EventRegistration.registerButton');
  await stage.text('Enter first name').waitFor();
  await fillIn();
  await stage.press('EventRegistration.registerButton');
  await stage.text('Back to event').click();
  await stage.text(/You already registered on/).waitFor();
  await stage.shown('EventDetails.ticketButton').waitFor();
  await until(() => stage.site.requests.some(({path}) => path.includes('ticket-'))); // The ticket's code.
  await phone.wait(300);

  await phone.toBackground();
  await phone.wait(300);
  await stage.page.route(`${stage.site.url}/**`, (route) => route.abort());
  await phone.open();
  await stage.page.getByRole('tab', {name: 'My events'}).click();
  expect(await stage.page.getByText('Skip').count()).toBe(0);
  await stage.shown('MyEventsList').getByText('Walk along the river').click();
  await stage.press('EventDetails.ticketButton');
  await stage.text('Ada Visitor').waitFor();
  await stage.shown('ParticipantTicket').locator('img').first().waitFor();
});

it('keeps a registration that is being sent when the visitor changes the tab and presses Login', async () => {
  await openRegistration();
  await fillIn();
  stage.site.next({entity: 'FernhopPublicParticipant', answer: 'error', message: 'Not yet', delayMs: 1500});
  await stage.press('EventRegistration.registerButton');
  await stage.page.getByRole('tab', {name: 'News'}).click();
  await stage.press('news.nav-login-button');
  await stage.text('Not yet').waitFor();
  await stage.answer('OK');
  await stage.answer('Cancel'); // Stay on the form, which still has the input.
  await stage.answer('No'); // Whether this may be reported.
  await stage.page.getByTestId('tab-fernhop.publicEvents.PublicEvents').click();
  await stage.press('EventRegistration.registerButton');
  await stage.text('Back to event').waitFor();
});
