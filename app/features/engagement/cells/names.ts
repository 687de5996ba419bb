import { replaceChiBo } from '@/utils/shorteners';

/** Short name for the list of cells, without the words that all names start with. */
export const cellName = (tenChiBo: string) =>
  tenChiBo.toUpperCase().replace('KHỐI', '').replace('CHI BỘ', '').trim();

/** Short name of a cell, shown next to its member. */
export const memberCell = (tenChiBo: string) => replaceChiBo(tenChiBo).toUpperCase();
