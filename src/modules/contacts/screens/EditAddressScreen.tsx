import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {FormField} from '#/ui-kit/form/FormField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import type {Problem} from '#/ui-kit/form/useEditForm';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {addressParts, type AddressParts} from '../addressParts';
import {ItemForm} from '../components/ItemForm';
import {LocationTypes} from '../components/LocationTypes';
import {useItemForm, type ItemFormProps} from '../components/useItemForm';
import {useProfileRequest} from '../components/useProfileRequest';
import {Selectors} from '../slice';

type EditAddressProps = ItemFormProps & {
  addressId?: Id;
  /** The type's name, despite the property's name. */
  addressTypeId?: string;
  separatedAddress?: Partial<AddressParts>;
};

export default function EditAddressScreen({
  addressId,
  addressTypeId = '',
  separatedAddress = {},
  ...props
}: EditAddressProps) {
  const {contactId} = props;
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  const addresses = useAppSelector(Selectors.contact(contactId))?.['api.Address.get']?.values;
  const stored = addressId ? addresses?.find(({id}) => sameId(id, addressId)) : undefined;
  const storedType = addressTypes.find(({id}) => sameId(id, stored?.location_type_id))?.name;
  const {country_id, state_province_id, ...lines} = addressParts(stored ?? separatedAddress);
  const {fields, change, toSend, ...record} = useFormRecord({
    stored: {...lines, place: {country_id, state_province_id}, type: storedType ?? addressTypeId},
    isNew: !addressId,
    read: useProfileRequest(contactId),
  });
  const {type, place, ...address} = fields;
  const {countries, provinces, choices} = useCountries(place.country_id);

  const findProblem = (): Problem | undefined => {
    if (Object.values({...address, ...place}).every((part) => !part)) {
      return {message: 'contacts.editInfo.validation.addressInfo', field: 'address'};
    }
    return type ? undefined : {message: 'contacts.editInfo.validation.address'};
  };

  const form = useItemForm({
    ...props,
    kind: 'address',
    itemId: addressId,
    findProblem,
    update: (ids) =>
      Actions.requestUpdateAddress({
        ...ids,
        addressId,
        streetAddress: toSend('street_address', address.street_address.trim()),
        supplementalAddress1: toSend('supplemental_address_1', address.supplemental_address_1.trim()),
        city: toSend('city', address.city.trim()),
        postalCode: toSend('postal_code', address.postal_code.trim()),
        country: toSend('place', place.country_id),
        stateProvince: toSend('place', place.state_province_id),
        locationType: toSend('type', type),
      }),
  });
  const error = form.hasError('address');
  const line = (part: 'street_address' | 'supplemental_address_1' | 'city' | 'postal_code') => ({
    value: address[part],
    onChangeText: (text: string) => change({[part]: text}),
    error,
    enablesReturnKeyAutomatically: true,
  });

  return (
    <ItemForm form={form} requests={[record, choices]}>
      <FormField
        {...line('street_address')}
        label={t('contacts.organization.listItems.street_address')}
        testID="EditAddressScreen.streetAddress"
      />
      {address.street_address ? (
        <FormField
          {...line('supplemental_address_1')}
          label={t('contacts.organization.listItems.supplemental_address')}
          testID="EditAddressScreen.supplementalAddress"
        />
      ) : null}
      <FormField {...line('city')} label={t('contacts.organization.listItems.city')} testID="EditAddressScreen.city" />
      <FormField
        {...line('postal_code')}
        label={t('contacts.organization.listItems.postal_code')}
        testID="EditAddressScreen.postalCode"
      />
      <TypesPickerField
        fieldLabel={t('contacts.organization.listItems.country')}
        selectedValue={place.country_id}
        onValueChange={(id) => change({place: {country_id: id, state_province_id: ''}})}
        renderOptions={optionsWithNone(t('contacts.editInfo.emptyTypeCountry'), countries)}
        error={error}
        testID="EditAddressScreen.country"
      />
      <TypesPickerField
        fieldLabel={t('contacts.organization.listItems.state_province')}
        selectedValue={place.state_province_id}
        onValueChange={(id) => change({place: {...place, state_province_id: id}})}
        renderOptions={optionsWithNone(t('contacts.editInfo.emptyTypeStateProvince'), provinces)}
        error={error}
        testID="EditAddressScreen.stateProvince"
      />
      <LocationTypes
        title={t('contacts.editInfo.locationTypes')}
        selected={type}
        onChange={(chosen) => change({type: chosen})}
      />
    </ItemForm>
  );
}

const toOptions = (places: {id: Id; name: string}[]) => places.map(({id, name}) => ({value: id, label: name}));

/** The countries, and the states or provinces of the chosen one. Fetches the lists that aren't in the store. */
const useCountries = (countryId: Id) => {
  const countries = useAppSelector(({global}) => global.countries);
  const provinces = countries[countryId]?.stateProvinces;
  // A country may be in the store with its provinces, but without its name.
  const named = Object.values(countries).filter(({name}) => name);

  const choices = useChoices(
    named.length ? [] : GlobalActions.fetchCountriesRequest(),
    provinces || !countryId ? [] : GlobalActions.fetchStateProvinceRequest(countryId),
  );
  return {countries: toOptions(named), provinces: toOptions(Object.values(provinces ?? {})), choices};
};
