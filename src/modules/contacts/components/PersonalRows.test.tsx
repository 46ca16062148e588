import {render, screen} from '@testing-library/react';
import dayjs from 'dayjs';

import {GenderAndBirthdayRows} from './PersonalRows';

it.each([
  [dayjs().subtract(5, 'month').subtract(1, 'day'), '5 months'],
  [dayjs().subtract(1, 'year'), '1 years'],
  [dayjs().subtract(34, 'year').subtract(7, 'month'), '34 years'],
])('shows the age of somebody born on %s', (birthday, age) => {
  render(<GenderAndBirthdayRows contact={{birth_date: birthday.format('YYYY-MM-DD')}} />);
  expect(screen.getByTestId('UserInfo.age').textContent).toBe(`Age${age}`);
  expect(screen.getByTestId('UserInfo.birthday').textContent).toContain(birthday.format('MM/DD/YYYY'));
  expect(screen.queryByTestId('UserInfo.gender')).toBeNull();
});
