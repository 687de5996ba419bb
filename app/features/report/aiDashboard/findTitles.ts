import { removeVietnameseTones } from '@/utils/vietnamese';

/** The titles that hold every word that is sought, with or without its marks. */
export function findTitles(titles: readonly string[], search: string): string[] {
  const words = removeVietnameseTones(search).trim().split(/\s+/);
  if (!search.trim()) return [];
  return titles.filter(title => words.every(word => removeVietnameseTones(title).includes(word)));
}
