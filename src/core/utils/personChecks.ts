/** Names and email addresses that sites accept in registrations. */

/** Words and their parts are joined by a single space or hyphen: "Anne-Marie García López". */
const WRONG_IN_NAME = /^[ -]|[ -]$|[ -]{2}|[^\S ]|[\d"!@#$%^&*(),.?:{}|<>/\\₴~+=_[\]]/;
/** Single dots, and a top-level domain of at least two characters. */
const EMAIL = /^(?=.{1,254}$)[\w'+-]+(?:\.[\w'+-]+)*@(?:\w(?:[\w-]*\w)?\.)+\w[\w-]*\w$/;

export const isName = (text: string): boolean => !WRONG_IN_NAME.test(text);
export const isEmail = (text: string): boolean => EMAIL.test(text);

/** Removes superfluous white space. */
export const collapseBlanks = (text: string): string => text.replace(/\s+/g, ' ').trim();
