/**
 * The name of a record: its first filled field that begins with `ten` ("name"), as back ends call that field
 * differently.
 */
export function nameIn(record: object): string | undefined {
  const names = Object.entries(record).filter(([field]) => field.startsWith('ten'));
  return names.map(([, name]) => (typeof name === 'string' ? name.trim() : '')).find(Boolean);
}
