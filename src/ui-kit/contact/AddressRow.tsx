/*
 * Lists a contact's postal addresses. Blank addresses are filtered out first, then ContactEntries
 * decides between the rows and a link to add an address, and calls back to render each
 * LocationRow.
 */
import {sameId, type Id} from '#/core/utils/values';

import {ContactEntries, type ContactEntriesProps} from './ContactEntries';
import type {LocationType} from './EmailsRow';
import {LocationRow} from './LocationRow';

/**
 * The names with dots are single flat keys, not nested objects, so they are read with brackets.
 */
type ContactAddress = {
  id?: Id;
  street_address?: string;
  city?: string;
  'state_province_id.name'?: string;
  postal_code?: string;
  'country_id.name'?: string;
  geo_code_1?: string | number;
  geo_code_2?: string | number;
  location_type_id?: Id;
  is_primary?: Id;
};

type AddressRowProps = ContactEntriesProps & {addressArr?: ContactAddress[]; addressTypes?: LocationType[]};

/**
 * Empty parts are skipped without a stray comma: a street "Main St 1", no city and the country
 * "Spain" give "Main St 1, Spain". With no parts the result is '', which filledAddresses relies on
 * as false.
 */
export const addressLine = (address: ContactAddress) =>
  [
    address.street_address,
    address.city,
    address['state_province_id.name'],
    address.postal_code,
    address['country_id.name'],
  ]
    .filter(Boolean)
    .join(', ');

/**
 * Leaves out addresses that have neither text nor coordinates. One with only a country is kept, as it couldn't be
 * edited otherwise.
 */
export const filledAddresses = <Address extends ContactAddress>(addresses: readonly Address[] = []) =>
  addresses.filter((address) => addressLine(address) || address.geo_code_1 || address.geo_code_2);

/** A contact's postal addresses. */
export const AddressRow = ({addressArr, addressTypes = [], ...contact}: AddressRowProps) => {
  // Filtered before it is passed on, so a contact with only blank addresses counts as having none.
  // The separator check below needs this same list, or the last row could get one.
  const addresses = filledAddresses(addressArr);
  return (
    <ContactEntries
      {...contact}
      kind="location"
      entries={addresses}
      renderEntry={(address, rowProps, index) => (
        <LocationRow
          {...rowProps}
          key={address.id ?? index}
          location={addressLine(address)}
          subtitle={addressTypes.find((type) => sameId(type.id, address.location_type_id))?.display_name}
          isPrimary={address.is_primary}
          geoCodeAddress={address}
          componentId={contact.componentId}
          style={index > 0 && {marginLeft: 40}}
          showSeparator={index < addresses.length - 1}
        />
      )}
    />
  );
};
