/** A user's permissions, named as in the permission map: section, action, scope. */
export interface Role {
  grants: (permission: string) => boolean;
}

export interface Account {
  login: string;
  email: string;
  password: string;
  /** The number in the user's profile, to which login codes are sent. */
  phone: string;
  contactId: string;
  apiKey: string;
  role: Role;
  /** Why the site refuses the login although name and password are right. */
  refusal?: string;
  secondFactor?: boolean;
}

export const STAFF: Role = {grants: () => true};

const MEMBER_PERMISSIONS = new Set([
  'access.accessQuillery',
  ...['contact.view.my', 'contact.edit.my', 'contact.access_uploaded_files'],
  ...['activity.view.my', 'agenda.view', 'event.view.my', 'event.view.all', 'event.register'],
  ...['group.view.my', 'tags.view.my', 'relationship.view.my', 'note.view.my'],
  ...['membership.view.my', 'membership.edit.my', 'contribution.view.my', 'contribution.make_contributions'],
  ...['participant.view.my', 'participant.register_for_events', 'event.view_my_tickets', 'profile.view'],
  'surveys.sign_quillery_petition',
]);

export const MEMBER: Role = {grants: (permission) => MEMBER_PERMISSIONS.has(permission)};

/** Can log in, but has no access to the CRM. */
export const OUTSIDER: Role = {grants: () => false};

interface AccountCase {
  login: string;
  role: Role;
  refusal?: string;
  secondFactor?: boolean;
  about: string;
}

export const PASSWORD = 'fernhop-demo';

/** One account for each possible result of a login. */
export const ACCOUNT_CASES: AccountCase[] = [
  {login: 'staff', role: STAFF, about: 'may see and change everything'},
  {login: 'member', role: MEMBER, about: 'sees what is their own'},
  {login: 'sms', role: STAFF, secondFactor: true, about: 'is asked for a phone number, then for the code sent there'},
  {login: 'outsider', role: OUTSIDER, about: 'has an account, but no access to the CRM'},
  {login: 'blocked', role: MEMBER, refusal: 'User is blocked', about: 'is blocked on the site'},
  {login: 'noapp', role: MEMBER, refusal: 'App is blocked for this user.', about: 'may use the site, not the app'},
];
