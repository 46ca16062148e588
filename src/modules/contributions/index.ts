import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'contributions',
  storageKey: 'contributions-data',
  screens: {
    contributions: 'contributions.contributionsScreen.screenTitle',
    contributionFilter: 'contributions.filter.title',
    contributionsDashboard: 'contributions.contributionsScreen.screenTitle',
  },
});
