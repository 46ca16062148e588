import {describeProps} from './describeProps';

it('gives the crash log only ids, and no personal data', () => {
  const self: Record<string, unknown> = {};
  const props = {
    contactId: 5,
    location_type_id: '2',
    phone: '+44 20 7946 0001',
    contact: {display_name: 'Ann'},
    api_key: 'k1',
    markerTitle: 'Ann',
    self: Object.assign(self, {self}),
  };
  expect(describeProps(props)).toBe('{"contactId":5,"location_type_id":"2"}');
});
