import type {Tables} from '../demo-site/db/tables';
import type {DemoSite} from '../demo-site/server';

type Fields = Parameters<Tables['add']>[1] & {subject: string; activity_date_time: string};

/** Adds an activity assigned to the staff user and returns its record. `fields` add to the defaults or replace them. */
export const addActivity = ({site}: DemoSite, fields: Fields) => {
  const {contactId} = site.accountFor('staff')!;
  return site.tables.add('Activity', {
    activity_type_id: '1',
    status_id: '1',
    priority_id: '2',
    duration: '30',
    source_contact_id: contactId,
    assignee_contact_id: [contactId],
    target_contact_id: [],
    is_deleted: '0',
    is_test: '0',
    is_current_revision: '1',
    ...fields,
  });
};
