import {t} from '#/core/i18n/t';
import {collapseBlanks} from '#/core/utils/personChecks';
import {isSet} from '#/core/utils/values';
import {findEmailProblem} from '#/modules/contacts/fieldChecks';
import type {PollQuestion} from '#/ui-kit/poll/types';

/** The personal data that is entered before signing. */
export type ProfileInput = {
  first_name: string;
  last_name: string;
  email: string;
  /** A calendar day. */
  birth_date: string;
  current_employer: string;
  job_title: string;
  /** The `name` of the chosen option. */
  gender: string;
};
export type ProfileField = keyof ProfileInput;

/** The fields that the form supports, by the site's names. */
const FIELDS: Record<string, ProfileField | undefined> = {
  first_name: 'first_name',
  last_name: 'last_name',
  'email-Primary': 'email',
  'email-1': 'email',
  birth_date: 'birth_date',
  current_employer: 'current_employer',
  job_title: 'job_title',
  gender_id: 'gender',
};

export type AskedField = {field: ProfileField; question: PollQuestion};

/** Returns the fields for personal data that the petition asks for and the form supports. */
export const askedFields = (profile: PollQuestion[]): AskedField[] =>
  profile.flatMap((question) => {
    const field = FIELDS[question.name];
    return field ? [{field, question}] : [];
  });

const NOT_IN_A_JOB_TITLE = /[\d!@#$%^&*(),.?":{}|<>]/;

/** Returns the input as it is checked and sent. An empty employer is replaced by the one known to the site. */
export const cleanProfile = (input: ProfileInput, employer = ''): ProfileInput => ({
  ...input,
  first_name: collapseBlanks(input.first_name),
  last_name: collapseBlanks(input.last_name),
  email: input.email.replace(/\s/g, ''),
  current_employer: collapseBlanks(input.current_employer) || employer,
  job_title: collapseBlanks(input.job_title),
});

const LIMITED: ProfileField[] = ['first_name', 'last_name', 'email', 'job_title'];

const findProblem = (
  value: string,
  known: string | undefined,
  {field, question: {is_required, attributes}}: AskedField,
): string | undefined => {
  if (!value) return isSet(is_required) ? t('auth.registration.error.required') : undefined;
  if (value === known) return undefined;
  const limit = Number(attributes?.maxlength);
  if (limit && value.length > limit && LIMITED.includes(field)) {
    return t('customFields.customeFieldsForm.validation.maxLengthLimit', {value: limit});
  }
  if (field === 'email' && findEmailProblem(value)) return t('auth.registration.error.emailNotValid');
  return field === 'job_title' && NOT_IN_A_JOB_TITLE.test(value) ? 'Job title not valid' : undefined;
};

export type ProfileProblems = Partial<Record<ProfileField, string>>;

/** Data that the site already has (`known`) is accepted as it is, such as the job title "Dr. rer. nat.". */
export const findProblems = (input: ProfileInput, asked: AskedField[], known?: ProfileInput): ProfileProblems =>
  Object.fromEntries(
    asked.flatMap((entry) => {
      const problem = findProblem(input[entry.field], known?.[entry.field], entry);
      return problem ? [[entry.field, problem]] : [];
    }),
  );

/**
 * Returns the personal data to send with the signature, by the site's names. The site writes it into the contact's
 * record. Unless that has been fetched (`isFetched`), empty fields are left out, as they would erase its values.
 */
export const profileToSend = (input: ProfileInput, asked: AskedField[], isFetched = true): Record<string, string> =>
  Object.fromEntries(
    asked
      .filter(({field}) => isFetched || input[field])
      .map(({field, question}) => {
        if (field === 'email') return ['email-Primary', input.email];
        if (field === 'birth_date') return ['birth_date', input.birth_date && `${input.birth_date} 00:00:00`];
        return [question.name, input[field]];
      }),
  );
