/** What a record is called, under whichever field its back end tells that: the first name that is filled. */
export function nameIn(record: object): string | undefined {
  const names = Object.entries(record).filter(([field]) => field.startsWith('ten'));
  return names.map(([, name]) => (typeof name === 'string' ? name.trim() : '')).find(Boolean);
}
