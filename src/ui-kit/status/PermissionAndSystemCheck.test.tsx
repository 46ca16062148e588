import {render} from '@testing-library/react';
import {Provider} from 'react-redux';

import {sampleStore} from '#/testing/sampleStore';

import {PermissionAndSystemCheck, type PermissionAndSystemCheckProps} from './PermissionAndSystemCheck';

const global = {permission: {event: {view: {all: '1', my: '0'}}}, system: {ext_version: '5.10'}};

it.each<[string, PermissionAndSystemCheckProps]>([
  ['content', {}],
  ['content', {permissionNeeded: 'event.view.all', versionNeeded: '5.7'}],
  ['refused', {permissionNeeded: 'event.view.my', versionNeeded: '6.0'}],
  ['refused', {permissionNeeded: ['event.view.all', 'event.view.my']}],
  ['update', {permissionNeeded: 'event.view.all', versionNeeded: '6.0'}],
  ['content', {permissionNeeded: 'event.view.my', isAclPermisionAllowed: true}],
  ['update', {permissionNeeded: 'event.view.my', isAclPermisionAllowed: true, versionNeeded: '6.0'}],
])('shows "%s" for %j', (shown, props) => {
  const {container} = render(
    <Provider store={sampleStore({global})}>
      <PermissionAndSystemCheck {...props} noPermission="refused" updateVersion="update">
        content
      </PermissionAndSystemCheck>
    </Provider>,
  );
  expect(container.textContent).toBe(shown);
});
