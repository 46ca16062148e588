/** Whether the platform can run animations independently of JavaScript. Only for opacity and transforms. */
export const nativeDriver = true;
