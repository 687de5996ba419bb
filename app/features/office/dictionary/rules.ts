import { Strings } from '@/i18n';
import { firstError } from '@/utils/validation';

import { canAddEditDictionary, canAdminDictionary } from './permissions';
import type { DictionaryType, DictionaryWord } from './types';

/** The only type for users who may add and edit, but aren't administrators. */
const OPEN_TYPE = 1;

/** Whether the user may file terms under a type. */
export const mayFileUnder = (type: number) =>
  canAdminDictionary() || (canAddEditDictionary() && type === OPEN_TYPE);

export const typesToFileUnder = (types: readonly DictionaryType[]) =>
  types.filter(({ id_Dictionary_Type }) => mayFileUnder(id_Dictionary_Type));

export function validateWord(
  { engWord, vnWord, idTypeOfDic }: DictionaryWord,
  types: readonly DictionaryType[],
) {
  const { errEngText, errViText, errTypeOfDic } = Strings.screens.dictionary.error;
  return firstError([
    [engWord === '', errEngText],
    [vnWord.trim() === '', errViText],
    [!types.some(({ id_Dictionary_Type }) => id_Dictionary_Type === idTypeOfDic), errTypeOfDic],
  ]);
}
