const PLACEHOLDER = /\{(\w+)\}|:([A-Za-z_]\w*)/g;

/**
 * Puts values into the `{id}` and `:id` placeholders of an address: whole names in one pass, each value
 * encoded once. Scanned texts and ids from pushes can hold anything.
 */
export function fillUrl(template: string, values: Record<string, string | number>): string {
  return template.replace(PLACEHOLDER, (placeholder, braced?: string, colon?: string) => {
    const value = values[(braced ?? colon)!];
    if (value == null) return placeholder;
    // Dots alone would climb to another operation, and no encoding keeps them from it.
    if (/^\.{1,2}$/.test(String(value))) throw new Error(`Mã không hợp lệ: ${value}`);
    return encodeURIComponent(value);
  });
}
