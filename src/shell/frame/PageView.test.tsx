import {cleanup, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {sampleStore} from '#/testing/sampleStore';

import {PageView} from './PageView';

afterEach(cleanup);

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};
const saying = (text: string) => ({load: async () => ({default: () => <>{text}</>})});

test.each([
  ['1', 'fernhop.notes.NoteDetails', 'A note'],
  ['0', 'fernhop.notes.NoteDetails', 'Permission required'],
  // Another feature's page, which doesn't need this permission.
  ['0', 'fernhop.contacts.UserProfile', 'A profile'],
])('with the permission %s to see the list below, %s shows %p', async (granted, top, expected) => {
  const notes = {notes: {...saying('Notes'), extensionPermission: 'note.view.my'}, noteDetails: saying('A note')};
  NavigationService.registerModules(
    [
      {key: 'notes', screens: notes},
      {key: 'contacts', screens: {userProfile: saying('A profile')}},
    ],
    {key: 'global', screens: {noPermission: saying('Permission required')}},
  );
  const pages = ['fernhop.notes.Notes', top].map((id) => engine.addPage(id, {}, {topBar: {visible: false}}));
  void engine.change((layout) => ({...layout, layers: [{id: 'root', stacks: [pages], selected: 0}]}));
  render(
    <Provider store={sampleStore({global: {permission: {note: {view: {my: granted}}}, system: {}}})}>
      <SafeAreaProvider initialMetrics={phone}>
        <PageView id={pages[1]} />
      </SafeAreaProvider>
    </Provider>,
  );
  await screen.findByText(expected);
});
