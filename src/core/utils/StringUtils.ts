export const capitalize = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/** Scheme or none, a host of two parts at least, then whatever an address may hold. */
const ADDRESS = /^(https?:\/\/)?[\w.-]+\.[\w.-][\w.~:/?#[\]@!$&'()*+,;=-]+$/m;

const isValidURL = (text?: string | null) => ADDRESS.test(text ?? '');

/** An address without a path behind the host. */
const isBaseURL = (text?: string | null) => isValidURL(text) && text!.split('/').length <= 3;

export const StringUtils = {capitalize, isValidURL, isBaseURL};
