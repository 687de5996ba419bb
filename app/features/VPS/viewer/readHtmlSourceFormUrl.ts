/** A page as text, also one that tells of an error. Nobody's sign-in goes along. */
export const readHtmlSourceFormUrl = async (address: string): Promise<string> =>
  (await fetch(address, { credentials: 'omit' })).text();
