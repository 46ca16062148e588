import type {Id} from '#/core/utils/values';

import {ContactEntries, type ContactEntriesProps} from './ContactEntries';
import {LinkRow} from './LinkRow';

type ContactPhone = {
  id?: Id;
  phone?: string;
  'phone_type_id.label'?: string;
  phone_ext?: string;
  is_primary?: Id;
};

type PhonesRowProps = ContactEntriesProps & {phonesArr?: ContactPhone[]};

/** A contact's phone numbers. */
export const PhonesRow = ({phonesArr, ...contact}: PhonesRowProps) => (
  <ContactEntries
    {...contact}
    kind="phone"
    entries={phonesArr}
    renderEntry={(entry, rowProps, index) => (
      <LinkRow
        {...rowProps}
        key={entry.id ?? index}
        type="phone"
        title={entry.phone}
        url={entry.phone}
        phoneExt={entry.phone_ext}
        subtitle={entry['phone_type_id.label']}
        isPrimary={entry.is_primary}
        showSeparator
      />
    )}
  />
);
