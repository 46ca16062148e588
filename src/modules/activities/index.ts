import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'activities',
  storageKey: 'activities-data',
  screens: {
    activities: 'activities.activitiesScreen.screenTitle',
    activityDetails: 'activities.details.title',
    filter: 'activities.filter.title',
    createActivity: 'activities.creation.addTitle',
    activitiesForContact: null,
  },
});
