import {findEvent} from './openEvent';
import {usePhone} from './usePhone';

const stage = usePhone({site: {contacts: 60}, phone: {width: 360, timezoneId: 'Asia/Tokyo'}});

it("marks a session as a favourite, which the site knows and the timetable's filter", async () => {
  const {tables} = stage.site.site;
  const page = await stage.logIn('member');
  const session = tables.all('EventSession').find(({title}) => title === 'Streets to play in')!;
  await findEvent(stage, 'Neighbourhood conference');
  await stage.press('AgendaMenu.Sessions');

  const blocks = page.getByTestId('AgendaDayView').getByTestId(/^Session\./);
  // The clock of the place, though the phone is elsewhere.
  await blocks.getByText('11:15 AM - 1:00 PM').waitFor();
  await stage.press(`Session.${session.id}`);
  await stage.press(`SessionStar.${session.id}`);
  await stage.phone.pressBack();
  expect(await stage.shown(`SessionStar.${session.id}`).getAttribute('aria-checked')).toBe('true');
  await stage.press('Agenda.favourites');
  await page.waitForFunction(() => document.querySelectorAll('[data-testid^="Session."]').length === 1);
  expect(tables.find('EventSession', session.id)?.fans).toHaveLength(1);

  stage.site.next({entity: 'FernhopFavouriteEventSession', answer: 500, delayMs: 1000});
  await stage.press(`SessionStar.${session.id}`);
  await blocks.first().waitFor({state: 'detached'});
  await blocks.first().waitFor(); // The site didn't take it.
});
