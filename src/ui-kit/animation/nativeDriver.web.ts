/**
 * Browsers have no native driver, so animations there run in JavaScript.
 */
export const nativeDriver = false;
