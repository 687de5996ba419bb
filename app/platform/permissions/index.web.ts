export const askToNotify = async (_refused: string) => false;

/** Browsers ask when the camera is opened. */
export async function requestMediaPermissions() {}
