import { hasWords } from '@/utils/vietnamese';

/** Returns the titles that contain all words of the search; accents may be omitted. */
export const findTitles = (titles: readonly string[], search: string): string[] =>
  search.trim() ? titles.filter(title => hasWords(title, search)) : [];
