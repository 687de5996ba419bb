/** Letters, digits and "-._~" stay as they are: for back ends that want a value encoded once more than any query is. */
export const strictlyEncoded = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, mark => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);
