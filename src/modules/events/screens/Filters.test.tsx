import {fireEvent, screen} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {eventsConfig} from '../config';
import {INITIAL_FILTER, reducer as events} from '../slice';
import Filters from './Filters';

jest.useFakeTimers({now: new Date(2027, 2, 1, 15, 30)});
beforeAll(() => void setupConfig({modules: {events: eventsConfig}}));

test('days that are chosen without a time count whole', () => {
  const {pageActions} = openTestPage({events, global}, (id) => <Filters componentId={id} />);
  fireEvent.click(screen.getByText('All or by date'));
  for (const [side, day] of [
    ['startDate', '2027-03-10'],
    ['endDate', '2027-03-12'],
  ]) {
    fireEvent.click(screen.getByTestId(`EventsFilter.${side}.date`));
    fireEvent.change(screen.getByTestId('DateTimePicker.input'), {target: {value: day}});
    fireEvent.click(screen.getByText('Confirm'));
  }
  fireEvent.click(screen.getByTestId('EventsFilter.applyButton'));

  const startDate = new Date(2027, 2, 10).getTime();
  const endDate = new Date(2027, 2, 12, 23, 59, 59).getTime();
  expect(pageActions).toContainEqual(Actions.applyFilter({...INITIAL_FILTER, dateType: false, startDate, endDate}));
});
