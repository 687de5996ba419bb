export async function askToNotify(_refused: string) {}

/** Browsers ask when the camera is opened. */
export async function requestMediaPermissions() {}
