/**
 * Keeps animations on the script thread, as browsers have no native driver.
 */
export const nativeDriver = false;
