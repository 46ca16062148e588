export type AddressBookPermission = 'granted' | 'denied' | 'undetermined';

export type AddressBookEntry = {
  id?: string;
  givenName: string;
  familyName: string;
  company?: string;
  jobTitle?: string;
  /** Months count from 1; year 0 when only the day is known. */
  birthday?: {year: number; month: number; day: number};
  phones: {label: string; number: string}[];
  emails: {label: string; email: string}[];
};

export type AddressBook = {
  getPermission(): Promise<AddressBookPermission>;
  requestPermission(): Promise<AddressBookPermission>;
  /** Without birthdays. */
  getAll(): Promise<AddressBookEntry[]>;
  getById(id: string): Promise<AddressBookEntry | null>;
  /** Gives the new entry's id. */
  add(entry: AddressBookEntry): Promise<string>;
  /** What the entry holds beside these fields (photo, notes, a ring tone) stays. */
  update(entry: AddressBookEntry & {id: string}): Promise<void>;
  remove(id: string): Promise<void>;
};
