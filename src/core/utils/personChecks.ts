/** What sites take for the name and the address of somebody who registers. */

const WRONG_IN_NAME = /^-|-$|--|[\d\s"!@#$%^&*(),.?:{}|<>/\\₴~+=_[\]]/;
/** Three characters at least on each side of the "@", and endings of two or three. */
const EMAIL = /^(?=.{1,254}$)(?:\w{3,}|\w+[.-]\w{2,61})@\w(?:[.-]?\w){2,}(?:\.\w{2,3})+$/;

export const isName = (text: string): boolean => !WRONG_IN_NAME.test(text);
export const isEmail = (text: string): boolean => EMAIL.test(text);

/** Without the blanks that slip in while typing. */
export const collapseBlanks = (text: string): string => text.replace(/\s+/g, ' ').trim();
