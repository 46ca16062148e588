import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'groups',
  storageKey: 'groups-data',
  screens: {
    groups: 'groups.groupsScreen.screenTitle',
    pastGroups: 'groups.pastGroupsScreen.screenTitle',
    smartGroups: 'groups.smartGroupsScreen.screenTitle',
    smartDescriptionScreen: 'groups.smartGroupsScreen.detailsScreenTitle',
    addGroupsScreen: null,
  },
});
