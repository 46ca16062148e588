import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {anyOf} from '#/core/store/permissions';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {casesConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  cases: {
    load: () => import('./screens/Cases'),
    /** If opened from an organisation's page, the permission to see all cases is needed as well. */
    extensionPermission: ({isContactScreen}: {isContactScreen?: boolean}) =>
      isContactScreen ? ['case.view.my', 'case.view.all'] : 'case.view.my',
    leadsTo: ['cases.CaseDetails'],
  },
  casesDashboard: {
    load: () => import('./screens/CasesDashboard'),
    options: titled('cases.casesDashboard.screenTitle'),
    extensionPermission: 'case.view.all',
    leadsTo: ['cases.CaseDetails', 'cases.AddCase'],
  },
  caseDetails: {
    load: () => import('./screens/CaseDetails'),
    options: titled('cases.details.title'),
    extensionPermission: anyOf('case.view.my', 'case.view.all'),
    leadsTo: ['cases.AddCase', 'cases.AddRoleModal', 'activities.ActivityDetails'],
  },
  addRoleModal: {load: () => import('./screens/AddRoleModal'), options: titled('cases.details.roleAssign')},
  filter: {load: () => import('./screens/Filter'), options: titled('cases.filter.title')},
  addCase: {
    load: () => import('./screens/AddCase'),
    options: ({caseId}: {caseId?: unknown}) => titled(caseId ? 'cases.newCase.editCase' : 'cases.newCase.createCase')(),
  },
} satisfies ScreenTable;

const cases = {key: 'cases', reducer, Actions, createSaga, config: casesConfig, screens} satisfies FeatureModule;

export default cases;
