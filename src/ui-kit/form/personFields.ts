import type {TextInputProps} from '#/ui-kit/TextInput';

/** By these a phone offers what it knows of its owner, and the fitting keyboard. */
export const personFields = {
  firstName: {autoComplete: 'given-name', textContentType: 'givenName'},
  lastName: {autoComplete: 'family-name', textContentType: 'familyName'},
  email: {autoComplete: 'email', textContentType: 'emailAddress', keyboardType: 'email-address'},
} satisfies Record<string, TextInputProps>;
