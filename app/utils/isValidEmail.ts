// A quoted name stands between apostrophes here; a domain may be an address in numbers.
const name = String.raw`[^\s@'()[\]\\.,;:<>]+(\.[^\s@'()[\]\\.,;:<>]+)*|'.+'`;
const domain = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
const address = new RegExp(`^(${name})@(${domain})$`);

export const isValidEmail = (text?: string | null): boolean => address.test(text ?? '');
