import type {DemoSite} from '../demo-site/server';

/** Adds contacts that come first in the list: a person with all details, one with none, a company and a household. */
export const addKnownContacts = ({site: {tables}}: DemoSite) => {
  const named = (display_name: string, columns: Record<string, string | string[]>) =>
    tables.add('Contact', {display_name, sort_name: display_name, is_deleted: '0', ...columns}).id;
  const address = {country_id: '1', location_type_id: '1'};

  const company = named('Aaa Harbour Works', {
    contact_type: 'Organization',
    organization_name: 'Aaa Harbour Works',
    legal_name: 'Harbour Works Cooperative of the Northern Riverbank',
    contact_sub_type: ['Sponsor'],
  });
  tables.add('Website', {contact_id: company, url: 'https://harbour.example', website_type_id: '1'});
  tables.add('Address', {
    ...address,
    contact_id: company,
    street_address: '1 Quay Street',
    city: 'Riverbend',
    geo_code_1: '51.5',
    geo_code_2: '-0.12',
    is_primary: '1',
  });

  const everything = named('Aaa Everly Thing', {
    contact_type: 'Individual',
    first_name: 'Everly',
    middle_name: 'Rose',
    last_name: 'Thing',
    job_title: 'Harbour master',
    employer_id: company,
    gender_id: '1',
    birth_date: '1990-03-14',
  });
  const phone = {contact_id: everything, location_type_id: '1'};
  tables.add('Phone', {...phone, phone: '+44 20 7946 0001', phone_type_id: '1', phone_ext: '12', is_primary: '1'});
  tables.add('Phone', {...phone, phone: '+44 20 7946 0002', phone_type_id: '2', is_primary: '0'});
  const email = {contact_id: everything, location_type_id: '1'};
  tables.add('Email', {...email, email: 'everly@example.org', is_primary: '1'});
  tables.add('Email', {...email, email: 'everly.thing@a-rather-long-host-name.example', is_primary: '0'});
  tables.add('Website', {contact_id: everything, url: 'https://everly.example', website_type_id: '1'});
  const home = {...address, contact_id: everything, city: 'Riverbend'};
  tables.add('Address', {
    ...home,
    street_address: '5 Mill Lane',
    postal_code: 'RB1 2AB',
    geo_code_1: '51.5',
    geo_code_2: '-0.1',
    is_primary: '1',
  });
  tables.add('Address', {...home, street_address: '12 Old Harbour Road', location_type_id: '2', is_primary: '0'});

  const nothing = named('Aaa Nobody', {contact_type: 'Individual', first_name: 'Aaa', last_name: 'Nobody'});
  const household = named('Aaa Thing household', {
    contact_type: 'Household',
    household_name: 'Aaa Thing household',
  });

  const joins = (member: string, group: string) =>
    tables.add('Relationship', {
      contact_id_a: member,
      contact_id_b: group,
      relationship_type_id: tables.all('RelationshipType')[0].id,
      is_active: '1',
    });
  [everything, nothing].forEach((member) => joins(member, household));
  const others = tables.where('Contact', 'contact_type', 'Individual').slice(0, 11);
  [everything, ...others.map(({id}) => id)].forEach((member) => joins(member, company));

  return {everything, nothing, company, household};
};
