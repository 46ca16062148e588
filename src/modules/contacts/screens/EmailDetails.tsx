import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {LinkRow} from '#/ui-kit/contact/LinkRow';

import {DetailsList, type DetailsScreenProps} from '../components/DetailsList';

/** All e-mail addresses of a contact. */
export default function EmailDetails(props: DetailsScreenProps) {
  const addressTypes = useAppSelector(({global}) => global.addressTypes);
  return (
    <DetailsList
      {...props}
      entity="Email"
      entriesOf={(contact) => contact?.['api.Email.get']?.values}
      editor="contacts.EditEmailScreen"
      add={{testID: 'contacts.nav-bar-email-add-button', label: 'userBioScreenTitle.addEmail'}}
      testID="contacts.emailDetailScreen"
      renderEntry={({id, email, location_type_id, is_primary}, {edit, makePrimary}, index) => {
        const type = addressTypes.find((addressType) => sameId(addressType.id, location_type_id));
        return (
          <LinkRow
            key={id}
            type="email"
            title={email}
            url={email}
            subtitle={type?.display_name}
            displayIcon={index === 0}
            isPrimary={is_primary}
            showAdditionalInfo
            onMakePrimary={() => makePrimary(id)}
            showEditButton
            onEditPress={() => edit({emailId: id, email, emailTypeId: type?.name ?? ''})}
            showSeparator
            testID={`email.${is_primary}`}
          />
        );
      }}
    />
  );
}
