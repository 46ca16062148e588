import {addKnownContacts} from './knownContacts';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});
const {shown, press, text, type} = stage;

it('writes a private note about a contact, changes it and archives it', async () => {
  const {nothing} = addKnownContacts(stage.site);
  const stored = () => stage.site.site.tables.where('Note', 'entity_id', nothing);
  const page = await stage.logIn();
  await page.getByRole('tab', {name: 'Contacts'}).click();
  await press(`ContactRow.${nothing}`);
  await press('HeaderButtonsRow.more');
  await press('MoreFeaturesModal.notes');
  await text("This contact doesn't have notes").waitFor();

  await press('NotesScreen.addNote');
  await type('CreateNoteScreen.noteSubject', 'Key');
  await type('CreateNoteScreen.note', ' \n');
  await press('saveNoteButton');
  await text('Enter note here').waitFor();
  expect(stored()).toEqual([]);
  await type('CreateNoteScreen.note', 'Has no. 14.\nBack in May. ');
  await text('Author Only').click();
  // The site has the note, but the phone doesn't hear of it.
  stage.site.next({entity: 'Note', action: 'create', answer: 502, afterwards: true});
  await press('saveNoteButton');
  await stage.answer('OK');
  await stage.answer('No'); // Whether this may be reported.
  await press('saveNoteButton');
  await text('Has no. 14. Back in May.').click();
  expect(stored()).toMatchObject([{subject: 'Key', note: 'Has no. 14.\nBack in May.', privacy: '1'}]);

  await press('notes.nav-bar-edit-button');
  await type('CreateNoteScreen.noteSubject', 'Key to the hall');
  await press('saveNoteButton');
  await shown('NoteDetailsScreen').getByText('Key to the hall').waitFor();
  expect(stored()).toMatchObject([{subject: 'Key to the hall', note: 'Has no. 14.\nBack in May.', privacy: '1'}]);

  await press('notes.nav-bar-delete-button');
  await stage.answer('Archive');
  await text("This contact doesn't have notes").waitFor();
  expect(stored()).toEqual([]);
});
