import {screen} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {casesConfig} from '../config';
import {reducer} from '../slice';
import CaseDetails from './CaseDetails';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {cases: casesConfig}}));

it("offers to change the roles in a case, except the client's, in any language", () => {
  const {dispatch} = openTestPage({cases: reducer, global}, (id) => <CaseDetails componentId={id} caseId="5" />);
  dispatch(
    GlobalActions.fetchSystemInfoSuccess([{ext_version: '5.5'}]),
    Actions.fetchOneSuccess({
      id: '5',
      participants: [
        {contact_id: '20', name: 'Ada Reed', relation: 'Klient', relation_id: '', relation_type: ''},
        {contact_id: '21', name: 'Kim Lee', relation: 'Betreuer', relation_id: '3', relation_type: '7_a_b'},
      ],
    }),
  );
  screen.getByText('Klient');
  expect(screen.getByTestId('ContactRow.actionButton').getAttribute('aria-label')).toBe('More: Kim Lee');
});
