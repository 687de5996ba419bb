/** Animations run off the script thread. */
export const nativeDriver = true;
