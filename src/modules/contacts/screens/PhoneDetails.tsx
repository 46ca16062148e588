import {useAppSelector} from '#/core/store/useAppSelector';
import {LinkRow} from '#/ui-kit/contact/LinkRow';

import {DetailsList, type DetailsScreenProps} from '../components/DetailsList';

/** All phone numbers of a contact. */
export default function PhoneDetails(props: DetailsScreenProps) {
  const phoneTypes = useAppSelector(({global}) => global.phoneTypes);
  return (
    <DetailsList
      {...props}
      entity="Phone"
      entriesOf={(contact) => contact?.['api.Phone.get']?.values}
      editor="contacts.EditPhoneScreen"
      add={{testID: 'phoneDetails.Button.AddPhone', label: 'userBioScreenTitle.addPhone'}}
      testID="phoneDetailScreen"
      renderEntry={({id, phone, phone_ext, phone_type_id, is_primary, ...entry}, {edit, makePrimary}, index) => (
        <LinkRow
          key={id}
          type="phone"
          title={phone}
          url={phone}
          phoneExt={phone_ext}
          subtitle={entry['phone_type_id.label']}
          displayIcon={index === 0}
          isPrimary={is_primary}
          showAdditionalInfo
          onMakePrimary={() => makePrimary(id)}
          showEditButton
          onEditPress={() =>
            edit({
              phoneId: id,
              phone,
              phoneTypeName: phoneTypes[phone_type_id ?? '']?.name ?? '',
              phoneExt: phone_ext,
            })
          }
          showSeparator
          testID={`phoneNumber.${is_primary}`}
        />
      )}
    />
  );
}
