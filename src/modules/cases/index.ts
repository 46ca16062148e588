import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'cases',
  storageKey: 'cases-data',
  screens: {
    cases: 'cases.casesScreen.screenTitle',
    casesDashboard: 'cases.casesDashboard.screenTitle',
    caseDetails: 'cases.details.title',
    addRoleModal: 'cases.modal.title',
    filter: 'cases.filter.title',
    addCase: null,
  },
});
