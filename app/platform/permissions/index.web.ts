export async function askToNotify(_refused: string) {}
