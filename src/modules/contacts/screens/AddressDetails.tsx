import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {addressLine, filledAddresses} from '#/ui-kit/contact/AddressRow';
import {LocationRow} from '#/ui-kit/contact/LocationRow';

import {addressParts} from '../addressParts';
import {DetailsList, type DetailsScreenProps} from '../components/DetailsList';

/** All postal addresses of a contact. */
export default function AddressDetails(props: DetailsScreenProps) {
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  return (
    <DetailsList
      {...props}
      entity="Address"
      entriesOf={(contact) => filledAddresses(contact?.['api.Address.get']?.values)}
      editor="contacts.EditAddressScreen"
      add={{testID: 'address-add', label: 'userBioScreenTitle.addAdress'}}
      renderEntry={(address, {edit, makePrimary}, index) => {
        const type = addressTypes.find(({id}) => sameId(id, address.location_type_id));
        return (
          <LocationRow
            key={address.id}
            location={addressLine(address)}
            subtitle={type?.display_name}
            displayIcon={index === 0}
            isPrimary={address.is_primary}
            showAdditionalInfo
            onMakePrimary={() => makePrimary(address.id)}
            showEditButton
            onEditPress={() =>
              edit({addressId: address.id, addressTypeId: type?.name ?? '', separatedAddress: addressParts(address)})
            }
            style={index > 0 && {marginLeft: 40}}
            showSeparator
          />
        );
      }}
    />
  );
}
