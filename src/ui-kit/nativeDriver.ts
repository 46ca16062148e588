/** Whether the platform can run an animation beside the script. Only for opacity and transforms. */
export const nativeDriver = true;
