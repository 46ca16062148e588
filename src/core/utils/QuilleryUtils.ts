import * as charts from './quillery/charts';
import * as contacts from './quillery/contacts';
import * as filters from './quillery/filters';
import * as permissions from './quillery/permissions';
import * as records from './quillery/records';
import * as tabs from './quillery/tabs';

export type {ContactType} from './quillery/contacts';
export type {ServerFilters} from './quillery/filters';
export type {PermissionMap} from './quillery/permissions';

/** Functions for the CRM's records, permissions and tabs that many features need. */
export const QuilleryUtils = {...permissions, ...contacts, ...tabs, ...records, ...filters, ...charts};
