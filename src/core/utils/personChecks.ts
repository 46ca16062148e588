/** What sites take for the name and the address of somebody who registers. */

/** Words and their parts are joined by one blank or one hyphen: "Anne-Marie García López". */
const WRONG_IN_NAME = /^[ -]|[ -]$|[ -]{2}|[^\S ]|[\d"!@#$%^&*(),.?:{}|<>/\\₴~+=_[\]]/;
/** Single dots, and an ending of two characters at least. */
const EMAIL = /^(?=.{1,254}$)[\w'+-]+(?:\.[\w'+-]+)*@(?:\w(?:[\w-]*\w)?\.)+\w[\w-]*\w$/;

export const isName = (text: string): boolean => !WRONG_IN_NAME.test(text);
export const isEmail = (text: string): boolean => EMAIL.test(text);

/** Without the blanks that slip in while typing. */
export const collapseBlanks = (text: string): string => text.replace(/\s+/g, ' ').trim();
