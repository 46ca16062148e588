import type {MessageKey} from '#/core/i18n/t';
import {isWebAddress} from '#/core/utils/isWebAddress';

/**
 * A plus sign, a country's code, an area code that may stand in brackets, then digits and what people write between
 * them. Each text can be read in one way only, so that a long one that fits nowhere is soon refused.
 */
const PHONE = /^\+?(?:\s*\d|[1-9 ]*(?:[^\S ]\s*)?(?:\(\d{1,4}\)?|\d{1,4}\)))[-\s./\d]*$/;
const LONGEST_PHONE = 20;

const EMAIL = /^[a-zA-Z0-9_.+-]+@[a-zA-Z0-9-]+\.[a-zA-Z0-9-.]+$/;

/** What is wrong with a number that somebody typed. */
export const findPhoneProblem = (phone: string): MessageKey | undefined => {
  if (!PHONE.test(phone.trim())) return 'contacts.editInfo.validation.phoneNumber';
  return phone.length > LONGEST_PHONE ? 'contacts.editInfo.validation.phoneNumberLong' : undefined;
};

export const findEmailProblem = (email: string): MessageKey | undefined => {
  if (!email) return 'contacts.editInfo.validation.email';
  return EMAIL.test(email.trim()) ? undefined : 'contacts.editInfo.validation.emailNotValid';
};

export const findWebsiteProblem = (website: string): MessageKey | undefined => {
  if (!website) return 'contacts.editInfo.validation.website';
  return isWebAddress(website.trim()) ? undefined : 'contacts.editInfo.validation.websiteNotValid';
};
