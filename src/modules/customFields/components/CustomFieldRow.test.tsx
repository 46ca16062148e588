import {render} from '@testing-library/react';

import type {CustomField} from '../types';
import {CustomFieldRow} from './CustomFieldRow';

const options = ['Cooking', 'Driving', 'Singing'].map((label, i) => ({value: String(i + 1), label, is_active: '1'}));
const yesOrNo = {html_type: 'Radio', data_type: 'Boolean', available_values: ['1', '0']};

test.each<[string, object, string]>([
  ['no answer to a yes-or-no question for which the site sends null', {...yesOrNo, current_value: null}, ''],
  ['no answer to one for which it sends an empty list', {...yesOrNo, current_value: []}, ''],
  ['an answer', {...yesOrNo, current_value: '0'}, 'No'],
  ['an answer for which the site sends false', {...yesOrNo, current_value: false}, 'No'],
  [
    'all answers in a dropdown that allows several',
    {html_type: 'Select', available_values: options, current_value: ['3', '1']},
    'Cooking, Singing',
  ],
  ['an amount', {data_type: 'Money', default_currency_symbol: '$', current_value: '12.50'}, '$12.50'],
])('shows %s', (_, fields, value) => {
  const field = {id: '7', label: 'Field', html_type: 'Text', data_type: 'String', ...fields} as CustomField;
  expect(render(<CustomFieldRow field={field} />).container.textContent).toBe(`Field${value}`);
});
