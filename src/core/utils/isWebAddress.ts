const WEB_ADDRESS = /^https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,63}\b[-a-zA-Z0-9@:%_+.~#?&/=]*$/;

/** Whether a text is the address of a web page, starting with http or https. */
export const isWebAddress = (text: string): boolean => WEB_ADDRESS.test(text);
