/*
 * Plays a helper at the door of an event who checks guests in by tapping rows or scanning tickets.
 * Guests are picked from the demo site's tables, and each check-in is verified both on the screen
 * and in those tables. Much of it concerns timing: slow, refused or unanswered requests, undos
 * that overtake them, and repeated taps or scans. Counting the requests sent shows whether a guest
 * was submitted twice.
 */
import {readField} from '../demo-site/db/fields';
import {STAFF, type Account} from '../demo-site/site/accounts';
import {codeOf} from '../demo-site/site/eventRegistration';
import {showToCamera} from './cameraPicture';
import type {PhoneOptions} from './phone';
import {until} from './until';
import {usePhone} from './usePhone';

const EVENT = 'Summer fair';

const stage = usePhone();

/** A guest who hasn't checked in yet, with the site's data. */
const findGuest = (position = 0) => {
  const {site} = stage.site;
  const {id: eventId} = site.tables.all('Event').find(({title}) => title === EVENT)!;
  // Status 1 is a guest still to come and 2 one who has checked in. A position therefore counts
  // only those who haven't arrived at the time of the call.
  const guests = site.tables.where('Participant', 'event_id', eventId).filter((row) => row.status_id === '1');
  const guest = guests[position];
  // Reads the fields as a staff account sees them, so that the name and the token match what the
  // app gets.
  const read = (field: string) =>
    String(readField(site.viewOf({role: STAFF, contactId: ''} as Account), 'Participant', guest, field));
  return {
    id: guest.id,
    name: read('display_name'),
    code: codeOf(`${guest.id}_${read('qr_token')}`),
    // Looks the row up anew on every call, so it can be polled while requests are still under way.
    isThere: () => site.tables.find('Participant', guest.id)?.status_id === '2',
  };
};

const openDoor = async (options?: PhoneOptions) => {
  // The options reach the phone through the login, so a camera film has to be ready before this is
  // called.
  const page = await stage.logIn('staff', options);
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await stage.press('contacts.burger-button');
  await stage.text('Events').click();
  await stage.text(EVENT).click();
  await stage.press('EventDetails.participants');
  await stage.press('ParticipantList.check-in');
  return page;
};

/** The number of check-ins and undos sent to the site. */
const sent = () =>
  stage.site.requests.filter(({method, query}) => method === 'POST' && query.entity === 'FernhopParticipant').length;

/**
 * Takes the last visible button, as more than one Cancel may be on the screen.
 */
const cancel = () => stage.page.getByRole('button', {name: 'Cancel'}).filter({visible: true}).last().click();

test('a helper finds a guest by two letters, checks them in, and undoes it', async () => {
  await openDoor();
  const guest = findGuest();
  await stage.press('CheckInList.search-button');
  // Phone keyboards add a space after a word.
  await stage.type('CheckInList.search', `${guest.name.slice(-2).toLowerCase()} `);
  const row = stage.shown(`CheckInRow.${guest.id}`);
  await row.click();
  await stage.text(`${guest.name} has checked in`).waitFor();
  await until(guest.isThere);
  // The row itself has to be the checkbox. Once ticked it is also disabled, so a check-in can't be
  // undone by tapping the row, only by Cancel.
  const marked = (isThere: boolean) =>
    row.and(stage.page.getByRole('checkbox', {checked: isThere, disabled: isThere})).waitFor();
  await marked(true);

  await cancel();
  await until(() => !guest.isThere());
  await marked(false);

  // The next name replaces the first one.
  const other = findGuest(1);
  await stage.press('CheckInList.search-button');
  // Types without selecting the field or emptying it first. The guest is found only if pressing
  // the search button focused the field and let the new name replace the old text.
  await stage.page.keyboard.type(other.name);
  await stage.shown(`CheckInRow.${other.id}`).waitFor();

  // Another helper checks in that guest.
  stage.site.site.tables.change('Participant', stage.site.site.tables.find('Participant', other.id)!, {status_id: '2'});
  await stage.phone.pressBack();
  await stage.shown(`ParticipantRow.${other.id}.status`).getByText('Attended').waitFor();
});

test("a second tap on Cancel doesn't hit the row below it", async () => {
  const page = await openDoor();
  const guest = findGuest();
  const guests = () => stage.site.site.tables.where('Participant', 'status_id', '2').length;
  const before = guests();
  const row = stage.shown(`CheckInRow.${guest.id}`);
  await row.click();
  await until(guest.isThere);
  // Measured once, before the clicks, so the second one lands on the same spot even though the
  // notice may have gone and a row may lie there.
  const {x, y, width, height} = (await page.getByRole('button', {name: 'Cancel'}).boundingBox())!;
  for (let i = 0; i < 2; i++) await page.mouse.click(x + width / 2, y + height / 2);
  await until(() => !guest.isThere());
  // The rows below the notice can be pressed again soon.
  await page.getByTestId('CheckInNotices.shield').waitFor({state: 'detached'});
  // Equal numbers mean that the undo worked and that the second tap checked in no other guest.
  expect(guests()).toBe(before);
});

test('a check-in that fails is not shown as done', async () => {
  const page = await openDoor();
  const guest = findGuest();
  const row = stage.shown(`CheckInRow.${guest.id}`);
  await row.waitFor();
  // Cuts the connection for check-ins alone; the list itself is already loaded.
  await page.route(/FernhopParticipant/, (route) => route.abort());
  await row.click();
  await page.getByText(`${guest.name}: Unable to connect`).waitFor();
  await row.getByText('Unable to connect').waitFor();

  await page.unroute(/FernhopParticipant/);
  await row.click();
  await until(guest.isThere);
  await row.getByText('Unable to connect').waitFor({state: 'detached'});
});

test('leaving the list during a slow check-in and coming back checks nobody in twice', async () => {
  await openDoor();
  const guest = findGuest();
  const row = stage.shown(`CheckInRow.${guest.id}`);
  await row.waitFor();
  // Three seconds are long enough to leave the list and return while the first request is still
  // open.
  stage.site.next({entity: 'FernhopParticipant', delayMs: 3000});
  await row.click();
  await until(() => sent() > 0);
  await stage.phone.pressBack();
  await stage.press('ParticipantList.check-in');
  // This tap meets a check-in that is still pending, so it must not send another. The count below
  // is taken once the row is ticked.
  await row.click();
  await row.and(stage.page.getByRole('checkbox', {checked: true})).waitFor();
  expect(sent()).toBe(1);
});

test('after a tap, its undo and another tap on a slow connection, the last one counts', async () => {
  const page = await openDoor();
  const guest = findGuest();
  const row = stage.shown(`CheckInRow.${guest.id}`);
  await row.waitFor();
  // The two answers are used in order: the check-in is refused after 1.5 seconds, and its undo
  // takes 3 seconds.
  stage.site.next({entity: 'FernhopParticipant', delayMs: 1500, answer: 'error', code: 'permission_required'});
  stage.site.next({entity: 'FernhopParticipant', delayMs: 3000});
  await row.click();
  await cancel();
  // The site has refused the first check-in, but it was undone by then, so no error is shown.
  await until(() => sent() === 2);
  expect(await page.getByText(`${guest.name}: `).count()).toBe(0);
  // The undo is still waiting for its slow answer here, so the guest ends up checked in only if
  // this later tap is carried out after it.
  await row.click();
  await until(guest.isThere);
});

test("a ticket's code checks in once, and Cancel undoes the right check-in", async () => {
  const guest = findGuest();
  const page = await openDoor({browserArguments: showToCamera([guest.code])});
  // Puts the page's timers under the test's control, so that the scanner's pause can be skipped
  // with runFor instead of waited for.
  await page.clock.install();
  await stage.press('CheckInList.scan-button');
  await stage.text(`${guest.name} has checked in.`).waitFor();
  expect(guest.isThere()).toBe(true);

  // The ticket is still in view when the scanner resumes.
  await page.clock.runFor(5000);
  await stage.text(`${guest.name} has already checked in.`).waitFor();
  await cancel();
  await until(() => !guest.isThere());
});

test('a ticket without a response delays no other', async () => {
  const guests = [findGuest(0), findGuest(1)];
  // Seven frames, so that the app sees both tickets even if it reads only every second or third frame.
  const film = [0, 0, 0, 0, 1, 1, 1].map((i) => guests[i].code);
  const page = await openDoor({browserArguments: showToCamera(film)});
  await page.clock.install();
  // Whichever ticket is read first gets no answer. The camera may start anywhere, so the test
  // finds out afterwards which guest got through.
  stage.site.next({entity: 'FernhopParticipant', action: 'create', answer: 'silence'});
  await stage.press('CheckInList.scan-button');
  await until(() => sent() === 1);
  await page.clock.runFor(5000);
  await until(() => guests.some(({isThere}) => isThere()));
  const next = guests.find(({isThere}) => isThere())!;
  await stage.text(`${next.name} has checked in.`).waitFor();
  // One request for each ticket: the unanswered one isn't repeated, although it is in view again.
  expect(sent()).toBe(2);
});
