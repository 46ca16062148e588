/** All e-mails, phones and addresses of the contact, the primary one first. The texts are sent as they are. */
const all = {limit: 0, sort: 'is_primary DESC'};
const apiExtraRequests = {
  'api.Address.get': {
    return:
      'geo_code_2,geo_code_1,city,street_address,country_id,country_id.name,state_province_id,state_province_id.name,' +
      'supplemental_address_1,supplemental_address_2,supplemental_address_3,postal_code,location_type_id, is_primary',
    options: all,
  },
  'api.Phone.get': {return: 'phone, phone_type_id.label, is_primary, phone_ext, phone_type_id', options: all},
  'api.Email.get': {return: 'email, location_type_id, is_primary', options: all},
};

export const contactsConfig = {
  /** Oldest server extension with which contacts can be created and changed. */
  extVersion: '2.0',
  /** Contacts as rows of lists, here and in other modules. */
  shareable: {
    apiFields: ['contact_id', 'image_URL', 'first_name', 'last_name', 'sort_name', 'display_name', 'contact_type'],
    filters: {is_active: 1},
    pageLimit: 20,
  },
  userProfile: {
    apiFields: [
      'image_URL',
      'display_name',
      'contact_type',
      'contact_sub_type',
      'job_title',
      'current_employer',
      'current_employer_id',
      'first_name',
      'middle_name',
      'last_name',
      'gender',
      'gender_id',
      'email',
      'phone',
      'birth_date',
      'street_address',
      'city',
      'postal_code',
      'state_province',
      'country',
      'geo_code_1',
      'geo_code_2',
      'can_edit',
      'can_delete',
      'prefix_id',
      'suffix_id',
    ],
    apiExtraRequests,
    uiRows: [
      {type: 'header'},
      {type: 'spacer'},
      {type: 'phone'},
      {type: 'email'},
      {type: 'website'},
      {type: 'location'},
      {type: 'full-name'},
      {type: 'gender-birthday'},
      {type: 'spacer'},
      {type: 'additionalInfo'},
      {type: 'logout'},
    ],
  },
  organization: {
    relationships: {
      apiFields: [
        'contact_id_a',
        'relationship_type_id.label_a_b',
        'contact_id_a.display_name',
        'contact_id_a.image_URL',
        'contact_id_a.contact_type',
      ],
      filters: {'contact_id_a.is_deleted': 0, is_active: 1},
      options: {limit: 20, offset: 0},
    },
    apiFields: [
      'image_URL',
      'contact_type',
      'contact_sub_type',
      'display_name',
      'organization_name',
      'household_name',
      'legal_name',
      'street_address',
      'city',
      'postal_code',
      'phone',
      'email',
      'state_province_name',
      'state_province',
      'country',
      'geo_code_1',
      'geo_code_2',
      'job_title',
      'current_employer',
      'current_employer_id',
      'first_name',
      'middle_name',
      'last_name',
      'gender',
      'gender_id',
      'birth_date',
      'can_edit',
      'can_delete',
      'prefix_id',
      'suffix_id',
    ],
    apiContactTypes: {fields: ['id', 'name', 'label']},
    apiExtraRequests,
    uiRows: [
      {type: 'header'},
      {type: 'name'},
      {type: 'phone'},
      {type: 'email'},
      {type: 'website'},
      {type: 'location'},
      {
        type: 'sectionHeader',
        field: 'api.Relationship.get',
        title: 'contacts.organization.sectionHeaders.participants',
      },
      {type: 'participants', field: 'api.Relationship.get'},
      {type: 'spacer'},
      {type: 'map'},
      {type: 'additionalInfo'},
      {type: 'delete'},
    ],
  },
  /** Sort options of the list, by contact type. The labels aren't translated. */
  sortOptions: {
    default: [
      {id: 1, value: 'display_name asc', label: 'Display name A-Z'},
      {id: 2, value: 'display_name desc', label: 'Display name Z-A'},
    ],
    individual: [
      {id: 1, value: 'first_name asc', label: 'First name A-Z'},
      {id: 2, value: 'first_name desc', label: 'First name Z-A'},
      {id: 3, value: 'last_name asc', label: 'Last name A-Z'},
      {id: 4, value: 'last_name desc', label: 'Last name Z-A'},
    ],
    household: [
      {id: 1, value: 'household_name asc', label: 'Household name A-Z'},
      {id: 2, value: 'household_name desc', label: 'Household name Z-A'},
    ],
    organization: [
      {id: 1, value: 'organization_name asc', label: 'Organization name A-Z'},
      {id: 2, value: 'organization_name desc', label: 'Organization name Z-A'},
    ],
  },
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    contacts: typeof contactsConfig;
  }
}
