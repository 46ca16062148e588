import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {LinkRow} from '#/ui-kit/contact/LinkRow';

import {DetailsList, type DetailsScreenProps} from '../components/DetailsList';

/** All websites of a contact, those on social networks too. */
export default function WebsiteDetails(props: DetailsScreenProps) {
  return (
    <DetailsList
      {...props}
      entity="Website"
      entriesOf={(contact) => QuilleryUtils.getWebsites(contact?.websites, {filter: 'all'})}
      editor="contacts.EditWebsiteScreen"
      add={{testID: 'website-add', label: 'userBioScreenTitle.addWebsite'}}
      renderEntry={({id, url, label, value}, {edit}, index) => (
        <LinkRow
          key={id}
          type="website"
          title={url}
          url={url}
          subtitle={label}
          displayIcon={index === 0}
          showEditButton
          onEditPress={() => edit({websiteId: id, websiteTypeId: value, website: url})}
          showSeparator
          testID="WebsiteDetails.websiteUrl"
        />
      )}
    />
  );
}
