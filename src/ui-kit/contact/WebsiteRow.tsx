import type {Id} from '#/core/utils/values';

import {ContactEntries, type ContactEntriesProps} from './ContactEntries';
import {LinkRow} from './LinkRow';

type Website = {id?: Id; url?: string; label?: string};

type WebsiteRowProps = ContactEntriesProps & {websites?: Website[]};

/** A contact's websites. */
export const WebsiteRow = ({websites, ...contact}: WebsiteRowProps) => (
  <ContactEntries
    {...contact}
    kind="website"
    entries={websites}
    detailProps={{websites}}
    renderEntry={({id, url, label}, rowProps, index) => (
      <LinkRow {...rowProps} key={id ?? index} type="website" title={url} url={url} subtitle={label} showSeparator />
    )}
  />
);
