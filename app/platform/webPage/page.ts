export type PageSource =
  /** `onError` tells that the page didn't come; in browsers nobody learns of that. */
  { url: string; html?: undefined; onError?: () => void } | { html: string; url?: undefined };

/** HTML texts of the back end are mostly pieces of a page, written for a wide screen. Their forms can't send anything. */
const HEAD = `<meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="form-action 'none'"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { color: #31363e; font: 14px/1.5 system-ui, sans-serif; margin: 16px; overflow-wrap: break-word }
  img, video { height: auto; max-width: 100% }
  table { border-collapse: collapse }
</style>`;

/** Styles of the text itself come later and win. */
export const pageOf = (html: string) => `<!doctype html>${HEAD}${html}`;

/** A plain text as part of an HTML text. */
export const escapeHtml = (text: string | number) =>
  String(text).replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);
