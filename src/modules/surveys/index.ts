import type {ScreensOf, ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {notBuilt} from '#/modules/unbuiltModule';

import {Actions} from './actions';
import {surveysConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  survey: {
    load: () => import('./screens/Survey'),
    options: ({title = ''}: {title?: string}) => ({topBar: {title: {text: title}}}),
  },
  surveys: notBuilt('surveys.surveysScreen.screenTitle'),
  surveyDetails: notBuilt('surveys.surveyDetails.title'),
  surveyRespondents: notBuilt('surveys.reservedRespondents.title'),
  surveyRespondent: notBuilt('surveys.respondent.title'),
  respondentsFilter: notBuilt('contacts.filter.title'),
  addRespondent: notBuilt(null),
  reserving: notBuilt(null),
  editRespondentData: notBuilt('surveys.respondent.editTitle'),
  surveysFilter: notBuilt('surveys.filter.title'),
} satisfies ScreenTable;

declare module '#/core/navigation/types' {
  interface ScreenPropsById extends ScreensOf<'surveys', typeof screens> {}
}

const surveys: FeatureModule = {key: 'surveys', reducer, Actions, createSaga, config: surveysConfig, screens};

export default surveys;
