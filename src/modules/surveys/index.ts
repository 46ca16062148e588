import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {surveysConfig} from './config';
import {campaignPermission} from './permissions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  survey: {
    load: () => import('./screens/Survey'),
    options: ({title = ''}: {title?: string}) => ({topBar: {title: {text: title}}}),
  },
  surveys: {
    load: () => import('./screens/Surveys'),
    options: titled('surveys.surveysScreen.screenTitle'),
    leadsTo: ['surveys.SurveyDetails'],
  },
  surveyDetails: {
    load: () => import('./screens/SurveyDetails'),
    options: titled('surveys.surveyDetails.title'),
    leadsTo: ['surveys.SurveyRespondents'],
  },
  surveyRespondents: {
    load: () => import('./screens/SurveyRespondents'),
    options: titled('surveys.reservedRespondents.title'),
    extensionPermission: campaignPermission,
    // Loaded in advance, as interviewers may have no connection when they need them.
    leadsTo: ['surveys.SurveyRespondent', 'surveys.EditRespondentData', 'surveys.Survey'],
  },
  surveyRespondent: {load: () => import('./screens/SurveyRespondent'), options: titled('surveys.respondent.title')},
  respondentsFilter: {load: () => import('./screens/RespondentsFilter'), options: titled('contacts.filter.title')},
  addRespondent: {
    load: () => import('./screens/AddRespondent'),
    options: titled('surveys.reservedRespondents.reserving'),
    leadsTo: ['surveys.Reserving'],
  },
  reserving: {load: () => import('./screens/Reserving'), options: titled('surveys.reservedRespondents.reserving')},
  editRespondentData: {
    load: () => import('./screens/EditRespondentData'),
    options: titled('surveys.respondent.editTitle'),
  },
  surveysFilter: {load: () => import('./screens/SurveysFilter'), options: titled('surveys.filter.title')},
} satisfies ScreenTable;

const surveys = {key: 'surveys', reducer, Actions, createSaga, config: surveysConfig, screens} satisfies FeatureModule;

export default surveys;
