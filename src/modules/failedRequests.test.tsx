import {act, fireEvent, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import type {Action} from 'redux';

import {QuilApiError} from '#/core/api/RestApi';
import {setupConfig} from '#/core/config/setupConfig';
import type {PageId} from '#/core/navigation/types';
import {RequestActions, type TrackedAction} from '#/core/store/requestActions';
import {openTestPage} from '#/testing/openTestPage';

import activities, {Actions as ActivitiesActions} from './activities';
import ActivityDetails from './activities/screens/ActivityDetails';
import cases, {Actions as CasesActions} from './cases';
import CaseDetails from './cases/screens/CaseDetails';
import contacts, {Actions as ContactsActions} from './contacts';
import Organization from './contacts/screens/Organization';
import customFields, {Actions as CustomFieldsActions} from './customFields';
import AdditionalInfo from './customFields/screens/AdditionalInfo';
import events, {Actions as EventsActions} from './events';
import EventDetails from './events/screens/EventDetails';
import ParticipantList from './events/screens/ParticipantList';
import {Actions as GlobalActions} from './global';
import {reducer as global} from './global/slice';
import more, {Actions as MoreActions} from './more';
import Notifications from './more/screens/Notifications';
import notes, {Actions as NotesActions} from './notes';
import NoteDetails from './notes/screens/NoteDetails';
import surveys, {Actions as SurveysActions} from './surveys';
import SurveyDetails from './surveys/screens/SurveyDetails';
import SurveysFilter from './surveys/screens/SurveysFilter';

// Jest can't load the package that it uses.
jest.mock('#/ui-kit/charts/RingChart', () => ({}));
// Its timer never ends.
jest.mock('./events/components/RegisterRow', () => ({RegisterRow: () => null}));
jest.useFakeTimers();

const modules = {activities, cases, contacts, customFields, events, more, notes, surveys};
beforeAll(() =>
  setupConfig({
    modules: Object.fromEntries(Object.entries(modules).map(([key, {config}]: any) => [key, config ?? {}])),
  }),
);

const failed = ({requestKey: key}: TrackedAction) =>
  RequestActions.requestFailed({key, error: new QuilApiError('SERVER_ERROR')});

const slices = Object.fromEntries(Object.entries(modules).map(([key, {reducer}]) => [key, reducer]));
const open = (renderPage: (page: PageId) => ReactNode) => openTestPage({...slices, global}, renderPage);

it.each<[string, (page: PageId) => ReactNode, object, object]>([
  [
    'messages',
    (page) => <Notifications componentId={page} />,
    MoreActions.fetchNotificationsRequest(true),
    MoreActions.fetchNotificationsError(),
  ],
  [
    'messages with missing ids',
    (page) => <Notifications componentId={page} />,
    MoreActions.fetchNotificationsRequest(true),
    MoreActions.fetchNotificationsSuccess([{entity_table: 'case'}] as any, true),
  ],
  [
    'additional fields',
    (page) => <AdditionalInfo componentId={page} id="9" type="Individual" />,
    CustomFieldsActions.getCustomFieldsByEntityId('9', 'Individual'),
    failed(CustomFieldsActions.getCustomFieldsByEntityId('9', 'Individual')),
  ],
  [
    'notes',
    (page) => <NoteDetails componentId={page} noteId="5" contactId="9" />,
    NotesActions.fetchOne('5', '9'),
    failed(NotesActions.fetchOne('5', '9')),
  ],
  [
    'cases',
    (page) => <CaseDetails componentId={page} caseId="5" />,
    CasesActions.fetchOneRequest('5'),
    failed(CasesActions.fetchOneRequest('5')),
  ],
  [
    'survey types',
    (page) => <SurveysFilter componentId={page} />,
    SurveysActions.fetchSurveysTypes(),
    failed(SurveysActions.fetchSurveysTypes()),
  ],
])("%s that couldn't be fetched are shown neither as empty nor as deleted", (_, renderPage, request, failure) => {
  const {pageActions, dispatch} = open(renderPage);
  dispatch(failure as any);
  const words = screen.getByText('Failed to retrieve data').parentElement!;
  expect(words.textContent).toBe('Failed to retrieve dataRetry');
  pageActions.length = 0;
  fireEvent.click(screen.getByText('Retry'));
  expect(pageActions).toEqual([expect.objectContaining(request)]);
});

it("a survey whose respondents couldn't be fetched isn't shown as having none", () => {
  const {dispatch} = open((page) => <SurveyDetails componentId={page} surveyId="3" />);
  const question = {field_id: '1', name: 'bus', title: 'Bus?', html_type: 'Text'};
  const survey = {
    survey: [question],
    profileData: [question],
    surveyResultStatuses: [{value: '1', label: 'Yes', name: '1'}],
  };
  dispatch(
    GlobalActions.fetchPermissionSuccess([{surveys: {interview_campaign_contacts: '1'}}]),
    SurveysActions.fetchSurveySuccess({...survey, surveyId: '3', surveyDetails: {title: 'Getting about'}}),
    SurveysActions.fetchSurveyRespondentsError(),
  );
  screen.getByText('Failed to retrieve data');
  expect(screen.queryByText('No respondents')).toBeNull();
});

it.each<[string, TrackedAction]>([
  ['participants', EventsActions.fetchParticipantsByEvent('6', 'participant')],
  ['agenda', EventsActions.fetchAgendaConfig('6')],
  ['fees', EventsActions.fetchPriceSetsByEventId('6')],
])("an event whose %s couldn't be fetched isn't shown as having none", (_, part) => {
  const {pageActions, dispatch} = open((page) => <EventDetails componentId={page} eventId="6" />);
  const {requestKey: key} = EventsActions.fetchOneRequest('6');
  dispatch(EventsActions.fetchOneSuccess({data: {id: '6', title: 'Conference'}}), RequestActions.requestSuccess({key}));
  expect(screen.queryByText('Retry')).toBeNull();
  dispatch(failed(part));
  pageActions.length = 0;
  fireEvent.click(screen.getByText('Retry'));
  expect(pageActions).toContainEqual(EventsActions.fetchOneRequest('6'));
});

it("an organisation whose members or additional fields couldn't be fetched isn't shown as having none", () => {
  const {pageActions, dispatch} = open((page) => <Organization componentId={page} organizationId="9" />);
  const profile = {
    id: '9',
    contact_id: '9',
    contact_type: 'Organization',
    display_name: 'Harbour Works',
  };
  const {requestKey: key} = ContactsActions.fetchOrganizationData('9');
  dispatch(
    GlobalActions.fetchPermissionSuccess([{relationship: {view: {all: '1'}}}]),
    ContactsActions.fetchOrganizationSuccess(profile, []),
    RequestActions.requestSuccess({key}),
  );
  expect(screen.queryByText('Retry')).toBeNull();
  for (const failure of [
    ContactsActions.fetchRelationshipsFailure('9'),
    failed(CustomFieldsActions.getCustomFieldsByEntityId('9', 'Organization')),
  ]) {
    dispatch(failure);
    pageActions.length = 0;
    fireEvent.click(screen.getByText('Retry'));
    expect(pageActions).toContainEqual(ContactsActions.fetchOrganizationRelationships('9', true));
  }
});

it.each<[string, (page: PageId) => ReactNode, Action[], string, TrackedAction, Action]>([
  [
    "an activity's",
    (page) => <ActivityDetails componentId={page} activityId="5" />,
    [ActivitiesActions.fetchOneSuccess({id: '5', status_id: '1', assignee_contact_id: ['7']}, null)],
    'StatusRow.actionsButton',
    ActivitiesActions.fetchActivityDependencies(),
    ActivitiesActions.fetchActivityStatusesSuccess([{id: '2', value: '2', name: 'Completed', label: 'Done'}]),
  ],
  [
    "a participant's",
    (page) => <ParticipantList componentId={page} eventId="5" />,
    [
      EventsActions.fetchParticipantsByEventSuccess({
        eventId: '5',
        participants: [{id: '8', participant_status: 'Registered'}],
        actionName: 'participant',
      }),
    ],
    'ParticipantRow.8.status',
    EventsActions.fetchEventsDependencies(),
    EventsActions.fetchParticipantStatusesSuccess([{id: '2', name: 'Attended', label: 'Done'}]),
  ],
])("%s status can be changed even if the statuses couldn't be fetched at first", (...args) => {
  const [, renderPage, record, button, request, statuses] = args;
  const {pageActions, dispatch} = open(renderPage);
  const permissions = {activity: {edit: {my: '1'}}, participant: {edit: {all: '1'}}};
  dispatch(GlobalActions.fetchPermissionSuccess([permissions]), ...record);
  pageActions.length = 0;
  fireEvent.click(screen.getByTestId(button));
  act(() => void jest.runAllTimers());
  expect(pageActions).toEqual([request]);
  dispatch(statuses);
  screen.getByText('Done');
});
