export type AddressBookEntry = {
  id?: string;
  givenName: string;
  middleName?: string;
  familyName: string;
  company?: string;
  jobTitle?: string;
  phones: {label: string; number: string}[];
  emails: {label: string; email: string}[];
  addresses?: {label: string; street: string; city: string; postCode: string; state?: string; country: string}[];
  imageUri?: string;
};

export type AddressBook = {
  getPermission(): Promise<'granted' | 'denied' | 'undetermined'>;
  requestPermission(): Promise<'granted' | 'denied' | 'undetermined'>;
  getAll(): Promise<AddressBookEntry[]>;
  getById(id: string): Promise<AddressBookEntry | null>;
  /** Gives the new entry's id. */
  add(entry: AddressBookEntry): Promise<string>;
  update(entry: AddressBookEntry & {id: string}): Promise<void>;
  remove(id: string): Promise<void>;
};
