import { hasWords } from '@/utils/vietnamese';

/** The titles that hold every word that is sought, with or without its marks. */
export const findTitles = (titles: readonly string[], search: string): string[] =>
  search.trim() ? titles.filter(title => hasWords(title, search)) : [];
