export const askToNotify = async (_refused: string) => false;

export async function askForTimelyReminders() {}

/** Browsers ask when the camera is opened. */
export async function requestMediaPermissions() {}
