import {fireEvent, render, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {links} from '#/platform/links';

import {AddressRow} from './AddressRow';
import {EmailsRow} from './EmailsRow';
import {LinkRow} from './LinkRow';
import {LocationRow} from './LocationRow';
import {PhonesRow} from './PhonesRow';
import {ProfileHeader} from './ProfileHeader';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {pushScreen: jest.fn(), showModal: jest.fn()},
}));
jest.mock('#/platform/links', () => ({links: {canOpen: jest.fn(async () => true), open: jest.fn(async () => {})}}));
afterEach(() => jest.clearAllMocks());

type Permission = {my?: string; all?: string};

/** Renders something for user 7. Like the site's, some ids are text and some are numbers. */
const show = (edit: Permission, children: ReactNode) => {
  const state = {global: {permission: {contact: {edit}}}, auth: {userId: '7'}};
  return render(<Provider store={legacy_createStore(() => state)}>{children}</Provider>);
};
const press = (name: string | RegExp, role = 'button') => fireEvent.click(screen.getByRole(role, {name}));

it.each<[string, Permission, number, unknown, boolean]>([
  ["one's own contact", {my: '1', all: '0'}, 7, '0', true],
  ["another contact, with the permission to edit only one's own", {my: '1', all: '0'}, 9, '0', false],
  ['another contact, with the permission to edit all', {my: '0', all: '1'}, 9, undefined, true],
  ['a contact that the site lets the user edit', {my: '0', all: '0'}, 9, '1', true],
  ['no permissions loaded yet', {}, 7, undefined, false],
])('shows edit buttons only if allowed: %s', (_name, permission, contactId, editByACL, canEdit) => {
  const contact = {contactId, componentId: 'page1', editByACL};
  const {container} = show(
    permission,
    <>
      <EmailsRow {...contact} emailsArr={[]} />
      <ProfileHeader {...contact} title="Ada" onEditProfilePress={jest.fn()} />
    </>,
  );
  expect(screen.queryByRole('button', {name: /Edit: Ada/}) !== null).toBe(canEdit);
  if (!canEdit) return expect(container.textContent).toBe('Ada');
  press('+ Add Email');
  expect(NavigationService.showModal).toHaveBeenCalledWith('contacts.EditEmailScreen', {passProps: {contactId}});
});

it('offers "Edit" once for a list and dials the number without its extension', async () => {
  const phones = [
    {id: 1, phone: '+49 30 1', phone_ext: '12', is_primary: 1},
    {id: 2, phone: '+49 30 2'},
  ];
  show({all: '1'}, <PhonesRow contactId={9} componentId="page1" phonesArr={phones} />);
  expect(screen.getAllByText('Primary')).toHaveLength(1);
  press(/Edit/);
  expect(NavigationService.pushScreen).toHaveBeenCalledWith('page1', 'contacts.PhoneDetails', {
    passProps: {contactId: 9},
  });

  press(/Ext\. 12/, 'link');
  await Promise.resolve();
  expect(links.open).toHaveBeenCalledWith('tel:+49301');
});

it('opens a website that the site has stored without http', async () => {
  render(<LinkRow type="website" title="www.oak.example" url="www.oak.example" />);
  press('www.oak.example', 'link');
  await Promise.resolve();
  expect(links.open).toHaveBeenCalledWith('http://www.oak.example');
});

it("opens no link that the phone can't open", async () => {
  jest.mocked(links.canOpen).mockResolvedValueOnce(false);
  render(<LinkRow type="email" title="ada@example.org" url="ada@example.org" />);
  press('ada@example.org', 'link');
  await Promise.resolve();
  expect(links.canOpen).toHaveBeenCalledWith('mailto:ada@example.org');
  expect(links.open).not.toHaveBeenCalled();
});

it('offers to add an address if the only one is empty', () => {
  show({all: '1'}, <AddressRow contactId={9} componentId="page1" addressArr={[{id: 1}]} />);
  press('+ Add Location');
});

it('leaves out empty addresses, and links to the map if the coordinates are known', () => {
  const addresses = [
    {id: 1, location_type_id: 1},
    {id: 4, 'country_id.name': 'Austria', geo_code_1: '47.5'},
    {id: 2, street_address: 'Main St 1', city: 'Kyiv', 'country_id.name': 'Ukraine'},
    {id: 3, city: 'Lviv', geo_code_1: '49.8', geo_code_2: '24'},
  ];
  show({}, <AddressRow contactId={9} componentId="page1" addressArr={addresses} />);
  screen.getByText('Main St 1, Kyiv, Ukraine');
  screen.getByText('Austria');
  expect(screen.getAllByText(/./)).toHaveLength(3);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  press('Lviv', 'link');
  expect(NavigationService.pushScreen).toHaveBeenCalledWith('page1', 'global.FullscreenMap', {
    passProps: {latitude: '49.8', longitude: '24', markerTitle: 'Lviv', markerDescription: 'Lviv'},
  });
});

it("passes the row's data without its functions", () => {
  const onEditPress = jest.fn();
  const onMakePrimary = jest.fn();
  const row = {showEditButton: true, showAdditionalInfo: true, itemId: 5};
  render(<LocationRow {...row} location="Kyiv" onEditPress={onEditPress} onMakePrimary={onMakePrimary} />);
  fireEvent.click(screen.getByTestId('LocationRow.editButton'));
  fireEvent.click(screen.getByTestId('makePrimaryButton'));
  const copy = {...row, location: 'Kyiv'};
  expect([onEditPress.mock.calls, onMakePrimary.mock.calls]).toEqual([[[copy]], [[copy]]]);
});

it('has buttons in the header for e-mail, calendar and more', async () => {
  const toggleMoreModal = jest.fn();
  show(
    {},
    <ProfileHeader
      title="Ada"
      contactId={9}
      componentId="page1"
      showButtons
      primaryDataForRow={{email: 'ada@example.org'}}
      toggleMoreModal={toggleMoreModal}
    />,
  );
  expect(screen.getAllByRole('button')).toHaveLength(3);
  press(/ada@example.org/);
  await Promise.resolve();
  expect(links.open).toHaveBeenCalledWith('mailto:ada@example.org');
  press('Calendar');
  expect(NavigationService.pushScreen).toHaveBeenCalledWith('page1', 'calendar.Calendar', {
    passProps: {contactId: 9, contactDisplayName: 'Ada', showBackButton: true},
  });
  press('More');
  expect(toggleMoreModal).toHaveBeenCalledWith();
});
