import type {TextInputProps} from '#/ui-kit/inputs/TextInput';

/** Makes the phone suggest its owner's data, and show a suitable keyboard. */
export const personFields = {
  firstName: {autoComplete: 'given-name', textContentType: 'givenName'},
  lastName: {autoComplete: 'family-name', textContentType: 'familyName'},
  email: {autoComplete: 'email', textContentType: 'emailAddress', keyboardType: 'email-address'},
} satisfies Record<string, TextInputProps>;
