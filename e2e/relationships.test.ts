import {addKnownContacts} from './knownContacts';
import {usePhone} from './usePhone';

const stage = usePhone();
const {shown, press, text, answer} = stage;

it('adds two relationships at once, changes one, then disables, enables and deletes it', async () => {
  const {nothing} = addKnownContacts(stage.site);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${nothing}`);
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.relationships');
  const change = async (choice: 'edit' | 'enableDisable' | 'delete') => {
    await shown('ContactRow.actionButton').first().click();
    await press(`ManageRelationshipsModal.${choice}Button`);
  };
  const ofSiblings = () =>
    stage.site.site.tables
      .where('Relationship', 'relationship_type_id', '7')
      .filter(({contact_id_a}) => contact_id_a === nothing);

  await press('relationships.nav-add-button');
  await shown('CreateRelationshipScreen.relationshipType').selectOption({label: 'Sibling of'});
  for (let i = 0; i < 2; i++) {
    await press('CreateRelationshipScreen.addButton');
    await page
      .getByTestId('SearchModal')
      .getByTestId(/^ContactRow/)
      .nth(2)
      .click();
    await page.getByTestId('SearchModal').waitFor({state: 'detached'});
  }
  await press('saveRelationshipButton');
  await text('Sibling of').waitFor();
  expect(ofSiblings()).toHaveLength(2);

  await change('edit');
  await press('CreateRelationshipScreen.dates.start');
  await press('DateTimePicker.confirm');
  await press('saveRelationshipButton');
  await text(/^from /).waitFor();

  await change('enableDisable');
  await answer('Disable');
  await text(/^from /).waitFor({state: 'hidden'});
  await shown('RelationsList.seeInactive').first().click();
  await text(/^from /).waitFor();
  await change('enableDisable');
  await answer('Enable');
  await text("This contact doesn't have relationships").waitFor();
  await stage.phone.pressBack();
  await text(/^from /).waitFor();
  await change('delete');
  await answer('Delete');
  await text(/^from /).waitFor({state: 'hidden'});
  expect(ofSiblings()).toHaveLength(1);
});

it('shows members their own relationships in the tab', async () => {
  const {tables} = stage.site.site;
  // Moves the feature up to the first three, which are tabs.
  for (const name of ['calendar', 'activities', 'contacts']) {
    tables.change('OptionValue', tables.where('OptionValue', 'name', `fernhop_tab_${name}`)[0], {is_active: '0'});
  }
  const page = await stage.logIn('member');
  await page.getByRole('tab', {name: 'Relationships'}).click();
  await text(/^from /).waitFor();
});
