import type {MessageKey} from '#/core/i18n/t';
import {isWebAddress} from '#/core/utils/isWebAddress';

/**
 * An optional plus sign, a country code, an area code with or without brackets, then digits and separators. Every text
 * matches in one way only, so that long invalid ones fail fast, without backtracking.
 */
const PHONE = /^\+?(?:\s*\d|[1-9 ]*(?:[^\S ]\s*)?(?:\(\d{1,4}\)?|\d{1,4}\)))[-\s./\d]*$/;
const MAX_PHONE_LENGTH = 20;

const EMAIL = /^[a-zA-Z0-9_.+-]+@[a-zA-Z0-9-]+\.[a-zA-Z0-9-.]+$/;

/** Returns what is wrong with a phone number. */
export const findPhoneProblem = (phone: string): MessageKey | undefined => {
  if (!PHONE.test(phone.trim())) return 'contacts.editInfo.validation.phoneNumber';
  return phone.length > MAX_PHONE_LENGTH ? 'contacts.editInfo.validation.phoneNumberLong' : undefined;
};

export const findEmailProblem = (email: string): MessageKey | undefined => {
  if (!email) return 'contacts.editInfo.validation.email';
  return EMAIL.test(email.trim()) ? undefined : 'contacts.editInfo.validation.emailNotValid';
};

export const findWebsiteProblem = (website: string): MessageKey | undefined => {
  if (!website) return 'contacts.editInfo.validation.website';
  return isWebAddress(website.trim()) ? undefined : 'contacts.editInfo.validation.websiteNotValid';
};
