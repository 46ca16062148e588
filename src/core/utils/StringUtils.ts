export const capitalize = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/**
 * An optional scheme, a host, an optional port, then any characters allowed in an address. Excludes addresses that seem
 * to have another host than they have, such as "https://crm.oak.example:443@evil.example".
 */
const ADDRESS = /^(?:https?:\/\/)?([\w.-]+)(?::\d+)?(?:[/?#][\w.~:/?#[\]@!$&'()*+,;=-]*)?$/;

/** Ignores white space around the address. Its host needs at least two parts. */
const isValidURL = (text?: string | null) => /.\.../.test(ADDRESS.exec((text ?? '').trim())?.[1] ?? '');

/** Whether an address has nothing after its host. If it has no scheme, it may have a path. */
const isBaseURL = (text?: string | null) => isValidURL(text) && !/[?#]/.test(text!) && text!.split('/').length <= 3;

export const StringUtils = {capitalize, isValidURL, isBaseURL};
