/** A group of custom fields for people, organisations or activities. */
interface FieldGroup {
  /**
   * The groups in FIELD_GROUPS have different titles, so a title is enough to tell them apart.
   */
  title: string;
  /** The types of records that have these fields. */
  of: string[];
  fields: Field[];
}

/**
 * What a field looks like and what it stores are separate choices. The html_type 'Text' goes with
 * 'String', 'Int', 'Money' and 'Float' below, and 'Radio' with both 'Boolean' and 'String'.
 */
interface Field {
  label: string;
  html_type: string;
  data_type: string;
  /**
   * The choices of a 'Select', 'CheckBox' or 'Radio' field that stores a 'String'. A yes-or-no
   * field is a 'Radio' too but has none, so a reader must allow for undefined.
   */
  options?: string[];
  /** Properties that the CRM adds for this type of field. */
  more?: Record<string, string>;
}

const text = (label: string, more?: Record<string, string>): Field => ({
  label,
  html_type: 'Text',
  data_type: 'String',
  more,
});
const number = (label: string, data_type: string, more?: Record<string, string>): Field => ({
  label,
  html_type: 'Text',
  data_type,
  more,
});
const yesOrNo = (label: string): Field => ({label, html_type: 'Radio', data_type: 'Boolean'});
/**
 * The caller's properties are spread last, so they add to date_format or replace it. {time_format:
 * '2'} gives {date_format: 'd M yy', time_format: '2'}; without a second argument, date_format
 * stands alone.
 */
const date = (label: string, more?: Record<string, string>): Field => ({
  label,
  html_type: 'Select Date',
  data_type: 'Date',
  more: {date_format: 'd M yy', ...more},
});

export const FIELD_GROUPS: FieldGroup[] = [
  {
    title: 'Volunteering',
    of: ['Individual'],
    fields: [
      {
        label: 'T-shirt size',
        html_type: 'Select',
        data_type: 'String',
        options: ['Small', 'Medium', 'Large', 'Extra large'],
        more: {is_required: '1'},
      },
      {
        label: 'Can help with',
        html_type: 'CheckBox',
        data_type: 'String',
        options: ['Driving', 'Cooking', 'Setting up', 'Translating'],
      },
      yesOrNo('Driving licence'),
      number('Hours a week', 'Int'),
      date('First aid course valid until', {start_date_years: '5', end_date_years: '5'}),
      date('Last briefing', {time_format: '2'}),
      {label: 'Web page', html_type: 'Link', data_type: 'Link'},
      {label: 'Notes for the team', html_type: 'TextArea', data_type: 'Memo'},
    ],
  },
  {
    title: 'Emergency contact',
    of: ['Individual'],
    fields: [text('Name'), text('Phone', {text_length: '30'})],
  },
  {
    title: 'Partnership',
    of: ['Organization'],
    fields: [
      number('Yearly support', 'Money', {default_currency: 'GBP', default_currency_symbol: '£'}),
      date('Agreement signed'),
      {
        label: 'Interested in',
        html_type: 'Radio',
        data_type: 'String',
        options: ['Events', 'Volunteering days', 'Donations'],
      },
    ],
  },
  {
    title: 'Travel',
    of: ['Activity'],
    fields: [number('Distance in kilometres', 'Float'), yesOrNo('Expenses paid'), text('Place to meet')],
  },
];
