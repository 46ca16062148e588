import type {ContactAddress} from './types';

/** The fields of the address form. */
export const addressParts = (address: Partial<ContactAddress>) => ({
  street_address: address.street_address ?? '',
  supplemental_address_1: address.supplemental_address_1 ?? '',
  city: address.city ?? '',
  postal_code: address.postal_code ?? '',
  country_id: address.country_id ?? '',
  state_province_id: address.state_province_id ?? '',
});

export type AddressParts = ReturnType<typeof addressParts>;
