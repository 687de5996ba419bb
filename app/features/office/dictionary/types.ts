export const PREFIX = 'app/features/dictionary/';

/** A field of work. A search for the type 0 finds the terms of all. */
export const dictionaryType = { id_Dictionary_Type: 0, name: '' };
export type DictionaryType = typeof dictionaryType;

/** An English term and what it means, as it is entered. */
const dictionaryWord = { engWord: '', vnWord: '', idTypeOfDic: 0 };
export type DictionaryWord = typeof dictionaryWord;

export const dictionaryEntry = { ...dictionaryWord, id_Dictionary: 0 };
export type DictionaryEntry = typeof dictionaryEntry;

/** Terms without an ID in the response are identified by their English text. */
export const idOf = ({ id_Dictionary, engWord }: DictionaryEntry) => id_Dictionary || engWord;
