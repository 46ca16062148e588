import {usePhone} from './usePhone';

const stage = usePhone();
const {answer, press, shown, text, type} = stage;

const placeOf = async (target: ReturnType<typeof shown>) => {
  await target.tap({trial: true}); // Waits until it is in place.
  const {x, y, width, height} = (await target.boundingBox())!;
  return {x: x + width / 2, y: y + height / 2};
};
type Place = Awaited<ReturnType<typeof placeOf>>;

/** Doesn't await the tap, since the browser may take a second to confirm it. */
const tap = async ({x, y}: Place, pause: number) => {
  void stage.page.touchscreen.tap(x, y);
  await stage.page.waitForTimeout(pause);
};
const tapTwice = async ({x, y}: Place) => {
  await tap({x, y}, 150);
  await tap({x: x + 3, y: y + 4}, 50);
};
const openPerson = async () => {
  await stage.page.getByRole('tab', {name: 'Contacts'}).click();
  const row = shown('ProfileContacts')
    .getByTestId(/^ContactRow/)
    .nth(3);
  await row.waitFor();
  await tapTwice(await placeOf(row));
  await text('Profile').waitFor();
};

it("a double tap doesn't hit what has appeared in its place", async () => {
  await stage.logIn();
  await openPerson();
  await press('UserProfile.deleteContactProfile');
  stage.site.next({entity: 'Contact', action: 'delete', answer: 'error'});
  await answer('Delete');
  await text('Error deleting individual. Please try again.').waitFor();
  await tapTwice(await placeOf(stage.page.getByRole('button', {name: 'OK'})));
  await answer('No'); // Whether this may be reported.

  await stage.page.getByRole('tab', {name: 'Calendar'}).click();
  await tapTwice(await placeOf(stage.page.getByRole('tab', {name: 'Contacts'})));
  await text('Profile').waitFor(); // If the second tap counted, it would lead back to the tab's first page.
  await stage.page.getByRole('tab', {name: 'Calendar'}).click();
  await press('calendar.nav-add-button');
  const urgent = await placeOf(shown('RenderPriority.Urgent'));
  await press('CreateActivity.assignees.addButton');
  await shown('SearchModal')
    .getByTestId(/^ContactRow/)
    .nth(5)
    .waitFor();
  await tapTwice(urgent);
  await shown('CreateActivity.assignees.addButton').waitFor();
  expect(await shown('RenderPriority.Urgent').getAttribute('aria-checked')).toBe('false');
});

it('repeated taps on Save while the site is slow open nothing on the page below', async () => {
  await stage.logIn();
  await openPerson();
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.notes');
  await press('NotesScreen.addNote');
  await type('CreateNoteScreen.note', 'Has the key.');
  const save = await placeOf(shown('saveNoteButton'));
  stage.site.next({entity: 'Note', action: 'create', delayMs: 500});
  const isSaved = () => stage.site.site.tables.all('Note').some(({note}) => note === 'Has the key.');
  while (!isSaved()) await tap(save, 80);
  for (let taps = 0; taps < 4; taps++) await tap(save, 80);
  await text('Has the key.').waitFor();
});

it("a tap beside a sheet that is sliding away doesn't cancel the choice made in it", async () => {
  await stage.logIn();
  await stage.page.getByRole('tab', {name: 'Contacts'}).click();
  await press('ProfileContacts.addButton');
  await tap(await placeOf(shown('CreateContactPickerModal.createIndividual')), 0);
  await tap({x: 195, y: 120}, 0);
  await shown('edit.userProfile.firstName').waitFor();
});
