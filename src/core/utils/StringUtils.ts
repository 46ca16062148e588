export const capitalize = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/**
 * Scheme or none, a host, a port or none, then whatever an address may hold. The host ends where it seems to, or people
 * would read one and reach another, as at "https://crm.oak.example:443@evil.example".
 */
const ADDRESS = /^(?:https?:\/\/)?([\w.-]+)(?::\d+)?(?:[/?#][\w.~:/?#[\]@!$&'()*+,;=-]*)?$/;

/** Blanks and line breaks around it are nobody's mistake. Of the host's parts there are two at least. */
const isValidURL = (text?: string | null) => /.\.../.test(ADDRESS.exec((text ?? '').trim())?.[1] ?? '');

/** An address with nothing behind the host. Without its scheme it may still have a path. */
const isBaseURL = (text?: string | null) => isValidURL(text) && !/[?#]/.test(text!) && text!.split('/').length <= 3;

export const StringUtils = {capitalize, isValidURL, isBaseURL};
