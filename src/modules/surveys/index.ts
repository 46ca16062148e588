import {createUnbuiltModule} from '#/modules/unbuiltModule';

import {surveysConfig} from './config';

export default createUnbuiltModule({
  key: 'surveys',
  storageKey: 'surveys-data',
  config: surveysConfig,
  screens: {
    survey: null,
    surveys: 'surveys.surveysScreen.screenTitle',
    surveyDetails: 'surveys.surveyDetails.title',
    surveyRespondents: 'surveys.reservedRespondents.title',
    surveyRespondent: 'surveys.respondent.title',
    respondentsFilter: 'contacts.filter.title',
    addRespondent: null,
    reserving: null,
    editRespondentData: 'surveys.respondent.editTitle',
    surveysFilter: 'surveys.filter.title',
  },
});
