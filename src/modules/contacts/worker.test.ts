import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {AlertUtils} from '#/core/utils/AlertUtils';
import auth from '#/modules/auth';
import globalModule, {Actions as GlobalActions} from '#/modules/global';
import memberships from '#/modules/memberships';
import search, {Actions as SearchActions} from '#/modules/search';
import {setUpTestSite, type TestApp} from '#/testing/setUpTestSite';

import contacts, {Actions, EMPTY_FILTER} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {showModal: jest.fn()}}));

const showModal = jest.mocked(NavigationService.showModal);

const site = setUpTestSite([globalModule, auth, memberships, contacts, search]);

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({contact_id: String(from + i), display_name: `Contact ${from + i}`}));

const profile = (id: string, fields: object = {}) => ({
  id,
  contact_id: id,
  contact_type: 'Individual',
  'api.Address.get': {values: []},
  'api.Phone.get': {values: []},
  'api.Email.get': {values: []},
  ...fields,
});

const start = async ({mayReadAll = true, stored = {}}: {mayReadAll?: boolean; stored?: object} = {}) => {
  const app = await site.startApp({stored});
  app.dispatch(GlobalActions.fetchPermissionSuccess([{contact: {view: {all: mayReadAll ? '1' : '0'}}}]));
  return app;
};

beforeEach(() => {
  site.answer('*', {values: []});
  showModal.mockClear();
});

describe('the list', () => {
  const settled = ({contacts: state}: ReturnType<TestApp['getState']>) => !state.fetchContactsListInProgress;

  test('loads page by page, with the whole filter and the chosen order', async () => {
    site.answer('Contact.get', {values: rows(1, 20)});
    site.answer('Contact.get', {values: rows(21, 5)});
    const app = await start();

    app.dispatch(Actions.setSortBy('last_name desc'));
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);

    expect(site.requestsOf('Contact.get')).toMatchObject([
      {...EMPTY_FILTER, options: {limit: 20, sort: 'last_name DESC'}},
      {...EMPTY_FILTER, options: {limit: 20, offset: 20, sort: 'last_name DESC'}},
    ]);
    expect(site.requestsOf('Contact.get')[0]).not.toHaveProperty('is_active');
    expect(app.getState().contacts.contactListIds).toHaveLength(25);
    expect(app.getState().contacts.contactsListLastPageLoaded).toBe(true);
  });

  test('is refreshed when the user returns to the app, if it was fetched before', async () => {
    const app = await start();
    app.dispatch({type: GlobalActionTypes.ON_APP_FG});
    site.answer('Contact.get', {values: rows(1, 20)});
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    app.dispatch({type: GlobalActionTypes.ON_APP_FG});
    await app.until(() => site.requestsOf('Contact.get').length === 2);
    expect(site.requestsOf('Contact.get')[1].options).toEqual({limit: 21, sort: 'display_name ASC'});
  });

  test('gets its first entry when the user returns to the app', async () => {
    site.answer('Contact.get', {values: []});
    site.answer('Contact.get', {values: rows(1, 1)});
    const app = await start();
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    app.dispatch({type: GlobalActionTypes.ON_APP_FG});
    await app.until(({contacts: {contactListIds}}) => contactListIds.length === 1);
  });

  test.each([
    ['a full list', rows(1, 20)],
    ['an empty list', []],
  ])('is never replaced by a late response for the previous filter: %s', async (_, stored) => {
    site.answer('Contact.get', {values: stored});
    const app = await start();
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);

    site.reset();
    const sendFormer = site.answerLate('Contact.get', {values: stored});
    site.answer('Contact.get', {values: rows(100, 3)});
    app.dispatch(Actions.fetchContactsListSnapshotRequest());
    await app.until(() => site.requestsOf('Contact.get').length === 1);
    app.dispatch(Actions.applyFilters({...EMPTY_FILTER, display_name: 'Contact 10'}));
    app.dispatch(Actions.fetchContactsListRequest(true));
    await app.until(settled);
    sendFormer();
    await app.until(({contacts: state}) => !state.fetchContactsListSnapshotInProgress);
    expect(app.getState().contacts.contactListIds).toEqual(['100', '101', '102']);
  });

  test('continues even if others have added more than a page at its beginning', async () => {
    site.answer('Contact.get', {values: rows(100, 20)});
    site.answer('Contact.get', {values: rows(100, 20)});
    site.answer('Contact.get', {values: rows(80, 21)});
    const app = await start();
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(({contacts: {contactListIds}}) => contactListIds[0] === '80');
  });

  test('misses nobody if a contact is deleted or the list is refreshed while the next page loads', async () => {
    site.answer('Contact.get', {values: rows(1, 20)});
    const sendSecondPage = site.answerLate('Contact.get', {values: rows(21, 20)});
    site.answer('Contact.get', {values: rows(21, 20)});
    const sendThirdPage = site.answerLate('Contact.get', {values: rows(41, 20)});
    const sendHeldAgain = site.answerLate('Contact.get', {values: rows(4, 40)});
    site.answer('Contact.get', {values: rows(4, 60)});
    const app = await start();
    const requests = () => site.requestsOf('Contact.get').map(({options}) => options);
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);

    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(() => requests().length === 2);
    app.dispatch(Actions.deleteContactSuccess('3'));
    sendSecondPage();
    await app.until(settled);
    expect(requests().slice(1)).toMatchObject([{offset: 20}, {offset: 19}]);

    app.dispatch(Actions.fetchContactsListRequest(false));
    app.dispatch(Actions.fetchContactsListSnapshotRequest());
    await app.until(() => requests().length === 5);
    sendThirdPage();
    await app.until(({contacts: state}) => state.contactListIds.length === 59);
    sendHeldAgain();
    await app.until(({contacts: state}) => state.contactListIds.length === 59 && state.contactListIds[0] === '4');
    expect(requests().slice(3)).toMatchObject([{offset: 39}, {limit: 40}, {limit: 60}]);
  });

  test("stays when it can't be fetched from the beginning again, and says so", async () => {
    site.answer('Contact.get', {values: rows(1, 20)});
    site.answer('Contact.get', '<html>', {status: 500});
    const app = await start();
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    app.dispatch(Actions.fetchContactsListRequest(true));
    await app.until(({contacts: state}) => state.contactsListFailed);
    expect(site.requestsOf('Contact.get')[1].options).not.toHaveProperty('offset');
    expect(app.getState().contacts.contactListIds).toHaveLength(20);
  });

  test('reports a failed refresh only if something has changed since', async () => {
    site.answer('Contact.get', {values: rows(1, 3)});
    site.answer('Contact.get', '<html>', {status: 500});
    const app = await start();
    app.dispatch(Actions.fetchContactsListRequest(false));
    await app.until(settled);
    const refetch = async () => {
      app.dispatch(Actions.fetchContactsListSnapshotRequest());
      await app.until(({contacts: state}) => !state.fetchContactsListSnapshotInProgress);
      return app.getState().contacts.contactsListFailed;
    };
    expect(await refetch()).toBe(false);
    await app.restApi.delete('Phone', {fields: {id: 3}}).catch(() => {});
    expect(await refetch()).toBe(true);
  });
});

test('contacts of a record are fetched if one is missing, and a failure affects nothing else', async () => {
  site.answer('Contact.get', {values: rows(3, 2)});
  site.answer('Contact.get', '', {status: 500});
  const app = await start();

  app.dispatch(Actions.checkDownloadContacts([3, '4']));
  await app.until(({contacts: {contactIds}}) => contactIds.length === 2);
  const fields = AppConfig.contacts.shareable.apiFields.join();
  expect(site.requestsOf('Contact.get')).toEqual([
    {sequential: 1, is_active: 1, contact_id: {IN: ['3', '4']}, return: fields, options: {limit: 0}},
  ]);

  app.dispatch(Actions.checkDownloadContacts(['4', '3']));
  app.dispatch(Actions.checkDownloadContacts([]));
  app.dispatch(Actions.checkDownloadContacts(['4', '5']));
  await app.until(() => site.requestsOf('Contact.get').length === 2);
});

test('many missing contacts are fetched in several requests', async () => {
  site.answer('Contact.get', {values: rows(1, 500)});
  site.answer('Contact.get', {values: rows(501, 100)});
  const app = await start();
  app.dispatch(Actions.checkDownloadContacts(Array.from({length: 600}, (_, i) => i + 1)));
  await app.until(({contacts: {contactIds}}) => contactIds.length === 600);
  expect(site.requestsOf('Contact.get')).toHaveLength(2);
});

test('a profile is fetched with its websites and option lists, and stored', async () => {
  site.answer('Contact.getsingle', profile('5', {gender: 'Female', country: 'Utopia'}));
  site.answer('Website.get', {values: [{id: '1', url: 'https://anna.example'}]});
  site.answer('OptionValue.get', {values: [{name: 'Female', label: 'Female', id: '1', value: '1'}]});
  const app = await start();
  app.dispatch(Actions.fetchUserData('5'));
  await app.until(({contacts: {contactGenderByName}}) => contactGenderByName.Female);

  expect(site.requestsOf('Contact.getsingle')[0]).toMatchObject({
    id: '5',
    'api.Email.get': {return: 'email, location_type_id, is_primary', options: {limit: 0, sort: 'is_primary DESC'}},
  });
  expect(app.getState().contacts.dataById['5']).toMatchObject({
    address: 'Utopia',
    websites: [{url: 'https://anna.example'}],
  });
  expect(app.entries.has('contacts-data')).toBe(true);
});

test('a profile is shown even if the site refuses one of its option lists', async () => {
  site.answer('OptionValue.get', {is_error: 1, error_message: 'No'});
  site.answer('OptionValue.get', {values: [{id: '1', name: 'Phone', label: 'Phone', value: '1'}]});
  site.answer('Contact.getsingle', profile('5', {gender: 'Female'}));
  const app = await start();
  const request = Actions.fetchUserData('5');
  app.dispatch(request);
  await app.until(() => app.statusOf(request.requestKey) === 'success');
  expect(app.getState().contacts.dataById).toHaveProperty('5');
  await app.until(({global}) => Object.keys({...global.phoneTypes, ...global.websiteTypes}).length);
});

test("after a logout, a late response doesn't bring the former user's contacts back", async () => {
  const send = site.answerLate('Contact.getsingle', profile('5'));
  const app = await start();
  app.dispatch(Actions.fetchUserData('5'));
  await app.until(() => site.requestsOf('Contact.getsingle').length);
  app.dispatch({type: GlobalActionTypes.RESET});
  send();
  await app.settle();
  expect(app.getState().contacts.dataById).toEqual({});
  expect(app.entries.has('contacts-data')).toBe(false);
});

describe('a new contact', () => {
  const anna = {contact_type: 'Individual', first_name: 'Anna', last_name: 'Sommer', storeContact: true};
  const create = (options?: object) => Actions.requestUpdateContact(anna, 'anna@example.org', '0123', options);

  beforeEach(() => {
    site.answer('Contact.create', {values: {57: {id: '57'}}});
    site.answer('Contact.getsingle', profile('57'));
  });

  test('gets its e-mail and phone, then its page opens', async () => {
    const app = await start();
    app.dispatch(create());
    await app.until(() => showModal.mock.calls.length);
    expect(site.requestsOf('Email.create')).toEqual([{contact_id: '57', email: 'anna@example.org'}]);
    expect(site.requestsOf('Phone.create')).toEqual([{contact_id: '57', phone: '0123'}]);
    expect(app.getState().contacts.dataById).toHaveProperty('57');
    expect(showModal).toHaveBeenCalledWith('contacts.UserProfile', {
      passProps: {contactId: '57', updateInPhone: true},
      isAutomatic: true,
    });
  });

  test("is added to the phone's address book once it has been fetched, whatever page is open then", async () => {
    const app = await start();
    app.dispatch(Actions.syncWithPhone('57', true));
    app.dispatch(Actions.fetchUserData('57'));
    await app.until(({contacts: {storedIdsForSync}}) => storedIdsForSync['57']);
  });

  test('gets its e-mail even if the user may not open its page', async () => {
    const app = await start({mayReadAll: false});
    app.dispatch(create());
    await app.until(() => showModal.mock.calls.length);
    expect(site.requestsOf('Email.create')).toHaveLength(1);
    expect(site.requestsOf('Contact.getsingle')).toHaveLength(0);
    expect(showModal).toHaveBeenCalledWith('global.NoPermission', {passProps: {}, isAutomatic: true});
  });

  test("counts as saved even if it can't be fetched afterwards", async () => {
    site.reset();
    site.answer('*', {values: []});
    site.answer('Contact.create', {values: {57: {id: '57'}}});
    site.answer('Contact.getsingle', '', {status: 500});
    const app = await start();
    app.dispatch(create());
    await app.until(() => showModal.mock.calls.length);
    expect(app.statusOf(create().requestKey)).toBe('success');
  });

  test('is created even if the site refuses its phone and its picture, and the user is told', async () => {
    const alert = jest.spyOn(AlertUtils, 'alertNoteAsync').mockResolvedValue(false);
    for (const entity of ['Phone', 'FernhopContact']) {
      site.answer(`${entity}.create`, {is_error: 1, error_message: 'No'});
    }
    const app = await start();
    app.dispatch(create({picture: {uri: 'data:text/plain,picture'}}));
    await app.until(() => app.statusOf(create().requestKey) === 'success');
    expect(alert.mock.calls).toEqual([
      ['Error', 'Error creating phone. Please try again.'],
      ['Error', 'Error creating photo. Please try again.'],
    ]);
  });

  test('has its e-mail once if the first response was lost, and the user is told of no error', async () => {
    const alert = jest.spyOn(AlertUtils, 'alertNoteAsync').mockClear();
    site.answer('Email.create', {}, {breaks: 'half'});
    site.answer('Email.create', {values: {8: {id: '8'}}});
    site.answer('Email.get', {values: [{id: '8', email: 'anna@example.org'}]});
    const app = await start();
    app.dispatch(create());
    await app.until(() => app.statusOf(create().requestKey) === 'success');
    expect(site.requestsOf('Email.create').map(({id}) => id)).toEqual([undefined, '8']);
    expect(alert).not.toHaveBeenCalled();
  });
});

describe('a change', () => {
  const stored = {'contacts-data': {dataById: {12: profile('12')}, contactIds: ['12']}};

  test('of a picture succeeds only if both the contact and the picture are saved', async () => {
    site.answer('Contact.create', {values: [{id: '12'}]});
    site.answer('FernhopContact.create', {is_error: 1, error_message: 'Too large'});
    const app = await start({stored});
    const contact = {contactId: '12', id: '12', image_URL: 'https://site/old.png', first_name: 'Anna'};
    const request = Actions.requestUpdateContact(contact, '', '', {picture: null});
    app.dispatch(request);
    await app.until(() => app.statusOf(request.requestKey) === 'failed');
    expect(site.requestsOf('Contact.create')).toEqual([{contactId: '12', id: '12', first_name: 'Anna'}]);
    expect(site.requests.find(({call}) => call === 'FernhopContact.create')).toMatchObject({
      json: {contact_id: '12'},
      form: {method: 'DeletePic'},
    });
  });

  test.each([
    ['a photo.PNG', 'jpeg'],
    ['photo.png', 'png'],
    ['my.photo.png', 'jpeg'],
  ])('uploads the picture %s as %s', async (fileName, type) => {
    site.answer('Contact.create', {values: [{id: '12'}]});
    const upload = jest.spyOn(FormData.prototype, 'append');
    const app = await start({stored});
    const picture = {uri: 'data:text/plain,picture', fileName};
    app.dispatch(Actions.requestUpdateContact({contactId: '12', id: '12'}, '', '', {picture}));
    await app.until(() => site.requests.some(({call}) => call === 'FernhopContact.create'));
    expect(upload.mock.calls).toMatchObject([
      ['image_file', {type: `image/${type}`}],
      ['method', 'UploadPic'],
    ]);
    upload.mockRestore();
  });

  test("of texts is shown at once, even if they can't be fetched again", async () => {
    site.answer('Contact.create', {values: [{id: '12'}]});
    site.answer('Email.create', {values: [{id: '3'}]});
    site.answer('Phone.create', {values: [{id: '7'}]});
    for (const call of ['Contact.getsingle', 'Contact.get']) site.answer(call, '<html>', {status: 500});
    site.answer('Email.delete', {values: 1});
    const emails = {values: [{id: '3', email: 'old@example.org', is_primary: '1'}, {id: '4'}]};
    const contact = profile('12', {
      ...{first_name: 'Ana', last_name: 'Lee', job_title: 'Cook', gender_id: '1', 'api.Email.get': emails},
      ...{current_employer: 'Mill', current_employer_id: '8'},
    });
    const contactGenderByName = {Other: {id: '9', name: 'Other', label: 'Other', value: '3'}};
    const app = await start({
      stored: {'contacts-data': {dataById: {12: contact}, contactIds: ['12'], contactGenderByName}},
    });
    const requests = [
      Actions.requestUpdateContact({
        ...{contactId: '12', id: '12'},
        ...{first_name: 'Anna', job_title: '', gender_id: 'Other', employer_id: ''},
      }),
      Actions.requestUpdateEmail({contactId: '12', emailId: '3', email: 'new@example.org'}),
      Actions.requestUpdatePhone({contactId: '12', phone: '0123'}),
      Actions.requestDeleteItemByEntity({contactId: '12', entity: 'Email', id: '4'}),
    ];
    requests.forEach(app.dispatch);
    await app.until(() => requests.every(({requestKey}) => app.statusOf(requestKey) === 'success'));
    expect(app.getState().contacts.dataById[12]).toMatchObject({
      ...{first_name: 'Anna', last_name: 'Lee', job_title: '', gender_id: '3'},
      ...{current_employer: '', current_employer_id: ''},
      'api.Email.get': {values: [{id: '3', email: 'new@example.org', is_primary: '1'}]},
      'api.Phone.get': {values: [{id: '7', phone: '0123'}]},
    });
  });

  test('of a name moves the contact to its new place in the list', async () => {
    site.answer('Contact.create', {values: [{id: '12'}]});
    site.answer('Contact.getsingle', profile('12'));
    site.answer('Contact.get', {values: [...rows(13, 1), ...rows(12, 1)]});
    const app = await start({stored: {'contacts-data': {contactListIds: ['12', '13']}}});
    app.dispatch(Actions.requestUpdateContact({contactId: '12', id: '12', first_name: 'Zoe'}));
    await app.until(({contacts: {contactListIds}}) => String(contactListIds) === '13,12');

    const other = Actions.requestUpdateContact({contactId: '12', id: '12', first_name: undefined, job_title: 'Cook'});
    app.dispatch(other);
    await app.until(() => app.statusOf(other.requestKey) === 'success');
    await app.settle();
    expect(site.requestsOf('Contact.get')).toHaveLength(1);
  });

  const city = 'Riverbend';
  test.each([
    ['creates another one if the contact already had the same address', {id: '3', city}, undefined],
    [
      'creates another one if a colleague has added a different address',
      {id: '4', city, street_address: 'Mill Lane 2'},
      undefined,
    ],
    ['updates the address that the first try has created', {id: '4', city}, '4'],
  ])('that adds an address, repeated after a failure, %s', async (_, found, id) => {
    site.answer('Address.create', '<html>', {status: 500});
    site.answer('Address.create', {values: {5: {id: '5'}}});
    site.answer('Address.get', {values: [found, {id: '3', city}]});
    const contact = profile('12', {'api.Address.get': {values: [{id: '3', city}]}});
    site.answer('Contact.getsingle', contact);
    site.answer('Email.create', {values: {4: {id: '4'}}});
    const app = await start({stored: {'contacts-data': {dataById: {12: contact}, contactIds: ['12']}}});
    // An e-mail may have the same id as an address.
    const email = Actions.requestUpdateEmail({contactId: '12', formId: 'page-2', email: 'ann@example.org'});
    app.dispatch(email);
    await app.until(() => app.statusOf(email.requestKey) === 'success');
    const request = Actions.requestUpdateAddress({contactId: '12', formId: 'page-3', streetAddress: '', city});
    app.dispatch(request);
    await app.until(() => app.statusOf(request.requestKey) === 'failed');
    app.dispatch(request);
    await app.until(() => app.statusOf(request.requestKey) === 'success');
    expect(site.requestsOf('Address.create').map((address) => address.id)).toEqual([undefined, id]);
  });

  test.each([
    ['succeeds if the number is already gone', [], 'success'],
    ['fails if the number still exists', [{id: '3'}], 'failed'],
  ])('that deletes a phone number, refused by the site, %s', async (_, values, status) => {
    site.answer('Contact.getsingle', profile('12'));
    site.answer('Phone.delete', {is_error: 1, error_message: 'No such phone'});
    site.answer('Phone.get', {values});
    const app = await start({stored});
    const request = Actions.requestDeleteItemByEntity({contactId: '12', entity: 'Phone', id: '3'});
    app.dispatch(request);
    await app.until(() => ['success', 'failed'].includes(app.statusOf(request.requestKey)!));
    expect(app.statusOf(request.requestKey)).toBe(status);
    expect(app.getState().contacts.dataById).toHaveProperty('12');
  });

  test.each([
    ['the user', Actions.requestDeleteItemByEntity({contactId: '12', entity: 'Contact', id: '12'})],
    ['somebody else', Actions.fetchUserData('12')],
  ])('by which %s deletes the contact removes it from the search, too', async (_, request) => {
    site.answer('Contact.getsingle', {is_error: 1, error_message: 'Expected one Contact but found 0'});
    const app = await start({stored});
    app.dispatch(SearchActions.saveLastSearchedContacts('12'));
    app.dispatch(request);
    await app.until(() => ['success', 'failed'].includes(app.statusOf(request.requestKey)!));
    expect(app.reported).toEqual([]);
    expect(app.getState().contacts.dataById).toEqual({});
    expect(app.getState().search.lastSearchedContacts).toEqual({});
  });
});
