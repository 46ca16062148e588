const WEB_ADDRESS = /^https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,63}\b[-a-zA-Z0-9@:%_+.~#?&/=]*$/;

/** A page on the web as people keep it in a record, with http or https in front. */
export const isWebAddress = (text: string): boolean => WEB_ADDRESS.test(text);
