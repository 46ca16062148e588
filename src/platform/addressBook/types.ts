export type AddressBookPermission = 'granted' | 'denied' | 'undetermined';

export type AddressBookEntry = {
  id?: string;
  givenName: string;
  familyName: string;
  company?: string;
  jobTitle?: string;
  /** `month` counts from 1; `year` is 0 if it is unknown. */
  birthday?: {year: number; month: number; day: number};
  phones: {label: string; number: string}[];
  emails: {label: string; email: string}[];
};

export type AddressBook = {
  /** False in browsers, which have none: then nothing else here may be called. */
  readonly isAvailable: boolean;
  getPermission(): Promise<AddressBookPermission>;
  requestPermission(): Promise<AddressBookPermission>;
  /** Returns all entries, without their birthdays. */
  getAll(): Promise<AddressBookEntry[]>;
  getById(id: string): Promise<AddressBookEntry | null>;
  /** Returns the new entry's id. */
  add(entry: AddressBookEntry): Promise<string>;
  /** Leaves the entry's other data (photo, notes, ringtone) unchanged. */
  update(entry: AddressBookEntry & {id: string}): Promise<void>;
  remove(id: string): Promise<void>;
};
