const PLACEHOLDER = /\{(\w+)\}|:([A-Za-z_]\w*)/g;
const DAY = /^\d{1,2}\/\d{1,2}\/\d{4}$/;

/** Scanned texts and ids from pushes can hold anything: encoded, a value stays within its part of the address. */
function encoded(value: string | number, inPath: boolean) {
  // "." and ".." would lead to another address of the back end, even when encoded.
  if (/^\.{1,2}$/.test(String(value))) throw new Error(`Mã không hợp lệ: ${value}`);
  // The back end takes days in a path as they are written.
  return inPath && DAY.test(String(value)) ? String(value) : encodeURIComponent(value);
}

/** Puts values into the `{id}` and `:id` placeholders of an address: whole names in one pass, and all of them. */
export const fillUrl = (template: string, values: Record<string, string | number>): string =>
  template.replace(PLACEHOLDER, (placeholder, braced?: string, colon?: string, at = 0) => {
    const value = values[(braced ?? colon)!];
    if (value == null) throw new TypeError(`No value for ${placeholder} of ${template}`);
    return encoded(value, !template.slice(0, at).includes('?'));
  });

/** The same for the meeting rooms' addresses, where the placeholder is the word "id", if there is one. */
export const fillId = (template: string, id: number): string =>
  template.replace(/([/=])id(?![\w.])/, (_, before) => `${before}${id}`);
