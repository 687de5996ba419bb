import { replaceChiBo } from '@/utils/shorteners';

/** In the list of cells, whose names all begin alike. */
export const cellName = (tenChiBo: string) =>
  tenChiBo.toUpperCase().replace('KHỐI', '').replace('CHI BỘ', '').trim();

/** Beside a member. */
export const memberCell = (tenChiBo: string) => replaceChiBo(tenChiBo).toUpperCase();
