/*
 * Lists a contact's e-mail addresses as link rows. ContactEntries handles the empty list and the
 * editing rights, and this component only maps each entry to a LinkRow.
 */
import {sameId, type Id} from '#/core/utils/values';

import {ContactEntries, type ContactEntriesProps} from './ContactEntries';
import {LinkRow} from './LinkRow';

/**
 * Matched by id to an entry's location_type_id to give the row's subtitle. Without a match there
 * is no subtitle. AddressRow uses this type too.
 */
export type LocationType = {id?: Id; display_name?: string};

type ContactEmail = {id?: Id; email?: string; location_type_id?: Id; is_primary?: Id};

type EmailsRowProps = ContactEntriesProps & {emailsArr?: ContactEmail[]; emailsTypes?: LocationType[]};

/** A contact's e-mail addresses. */
export const EmailsRow = ({emailsArr, emailsTypes = [], ...contact}: EmailsRowProps) => (
  <ContactEntries
    {...contact}
    kind="email"
    entries={emailsArr}
    renderEntry={({id, email, location_type_id, is_primary}, rowProps, index) => (
      <LinkRow
        {...rowProps}
        key={id ?? index}
        type="email"
        title={email}
        url={email}
        subtitle={emailsTypes.find((type) => sameId(type.id, location_type_id))?.display_name}
        isPrimary={is_primary}
        showSeparator
      />
    )}
  />
);
