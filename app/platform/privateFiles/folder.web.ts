/** Files of the browser live in its memory, under addresses of their own. */
const files = new Map<string, string>();

export function put(uri: string, name: string): string {
  const replaced = files.get(name);
  if (replaced) drop(replaced);
  files.set(name, uri);
  return uri;
}

/** None outlives its page. */
export const oldFiles = (): string[] => [];

export const drop = (uri: string) => URL.revokeObjectURL(uri);

export function empty() {
  files.forEach(drop);
  files.clear();
}
