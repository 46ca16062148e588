/*
 * Moves a contact in and out of groups through its profile, and checks that the screens behind
 * follow. Both tests use a known contact who starts without groups, so an empty list means that
 * nothing is left over. The first goes through joining, a failed removal, removal and rejoining;
 * the second starts from a contact list filtered by group.
 */
import {addKnownContacts} from './knownContacts';
import {usePhone} from './usePhone';

const stage = usePhone();
const {shown, press, answer, text} = stage;

const tick = (name: string) => stage.page.getByRole('checkbox', {name}).click();

it('adds a contact to groups, removes it from one, and adds it again', async () => {
  const {nothing} = addKnownContacts(stage.site);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${nothing}`);
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.groups');
  await text('Active groups not found').waitFor();
  await press('GroupScreen.AddGroupButton');
  await tick('Choir');
  await tick('Drivers');
  await press('AddGroupScreen.addButton');

  // Opens the menu of one group by its name, so other groups in the list don't matter. The
  // confirmation that follows is left to the caller.
  const change = async (group: string, choice: string) => {
    await page.getByRole('button', {name: `More: ${group}`}).click();
    await press(`EditGroupModal.${choice}Button`);
  };
  await text('Drivers').waitFor();
  // Removing someone is sent as a create too, which is why this makes the removal below fail.
  stage.site.next({entity: 'GroupContact', action: 'create', answer: 500});
  await change('Choir', 'remove');
  await answer('Remove');
  await text('Error removing Aaa Nobody from Choir. Please, try again.').waitFor();
  await answer('OK');
  await answer('No'); // Whether this may be reported.
  await change('Choir', 'remove');
  await answer('Remove');
  await page.getByText('Choir').waitFor({state: 'detached'});

  await press('GroupsScreen.seePastButton');
  await text('Choir').waitFor();
  await change('Choir', 'rejoin');
  await answer('Rejoin');
  // Choir was the only past group, so rejoining it empties this list.
  await text('Past groups not found').waitFor();
  await stage.phone.pressBack();
  await shown('GroupsScreen').getByText('Choir').waitFor();
});

it("removes a contact from a group's list when it has left the group", async () => {
  const {nothing} = addKnownContacts(stage.site);
  const {tables} = stage.site.site;
  const {id: group_id} = tables.where('Group', 'title', 'Drivers')[0];
  // Written before the login, so that the filtered list contains the contact from the start.
  tables.add('GroupContact', {contact_id: nothing, group_id, status: 'Added'});
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press('contacts.nav-filter-button');
  await press('Filter.addGroupsButton');
  await tick('Drivers');
  await press('AddGroupScreen.doneButton');
  await press('Filter.applyButton');
  await press(`ContactRow.${nothing}`);
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.groups');
  await page.getByRole('button', {name: 'More: Drivers'}).click();
  await press('EditGroupModal.removeButton');
  await answer('Remove');
  await text('Active groups not found').waitFor();
  await stage.phone.pressBack();
  await shown('HeaderButtonsRow.more').waitFor();
  await stage.phone.pressBack();
  // The list must be in view first; only then does the missing row show that it was updated.
  await shown('ProfileContacts').waitFor();
  await page.getByTestId(`ContactRow.${nothing}`).waitFor({state: 'detached'});
});
