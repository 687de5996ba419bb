/**
 * Encodes a value that the back end decodes twice; the request encodes it a second time. Unlike `encodeURIComponent`,
 * also encodes "!'()*".
 */
export const strictlyEncoded = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, mark => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);
