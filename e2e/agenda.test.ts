/*
 * Tests an event's pages on a phone in another time zone: marking a session as a favourite, and a
 * layout that stays still while data arrives. Delayed or refused answers are ordered from the site
 * beforehand, so that the states in between last long enough to be seen.
 */
import {findEvent, openEvent} from './openEvent';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360, timezoneId: 'Asia/Tokyo'}});

it("marks a session as a favourite, on the site and for the timetable's filter", async () => {
  const {tables} = stage.site.site;
  const page = await stage.logIn('member');
  const session = tables.all('EventSession').find(({title}) => title === 'Streets to play in')!;
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('AgendaMenu.Sessions');

  // The dot in the pattern keeps out the stars, whose ids begin with "SessionStar.".
  const blocks = page.getByTestId('AgendaDayView').getByTestId(/^Session\./);
  // In the venue's time zone, not the phone's.
  await blocks.getByText('11:15 AM - 1:00 PM').waitFor();
  await stage.press(`Session.${session.id}`);
  await stage.press(`SessionStar.${session.id}`);
  await stage.phone.pressBack();
  expect(await stage.shown(`SessionStar.${session.id}`).getAttribute('aria-checked')).toBe('true');
  await stage.press('Agenda.favourites');
  // The filter must leave just the session marked above.
  await page.waitForFunction(() => document.querySelectorAll('[data-testid^="Session."]').length === 1);
  expect(tables.find('EventSession', session.id)?.fans).toHaveLength(1);

  // The delay of a second gives the app time to remove the session before the refusal arrives and
  // brings it back.
  stage.site.next({entity: 'FernhopFavouriteEventSession', answer: 500, delayMs: 1000});
  await stage.press(`SessionStar.${session.id}`);
  await blocks.first().waitFor({state: 'detached'});
  await blocks.first().waitFor(); // Undone, since the site has refused it.
});

it("shows an event's data from the list at once, and moves nothing when the rest arrives", async () => {
  await stage.logIn();
  // Three different delays, in milliseconds, make the parts of the page arrive one after another.
  const slow = {Event: 400, FernhopGetPriceSetByEvent: 800, FernhopAgendaConfig: 1200};
  // Measures from the title down to "See more", so scrolling has no effect on the result.
  const findBelow = async () =>
    (await stage.text('See more').boundingBox())!.y - (await stage.text('Neighbourhood conference').boundingBox())!.y;
  await stage.page.getByRole('button', {name: 'Menu'}).filter({visible: true}).click();
  await stage.text('Events').click();
  await stage.text('Neighbourhood conference').waitFor();
  for (const [entity, delayMs] of Object.entries(slow)) stage.site.next({entity, delayMs});
  await openEvent(stage, 'Neighbourhood conference');
  await stage.text('See more').waitFor();
  // Taken before the waits for the price, the agenda and the button, any of which could push the
  // text down.
  const before = await findBelow();
  await stage.text('£ 40.00').waitFor();
  await stage.shown('AgendaMenu.Sessions').waitFor();
  await stage.text('Register now').waitFor();
  expect(await findBelow()).toBe(before);
});
