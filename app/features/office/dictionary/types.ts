export const PREFIX = 'app/features/dictionary/';

/** A field of work. A search for the type 0 finds the terms of all. */
export interface DictionaryType {
  id_Dictionary_Type: number;
  name: string;
}

/** An English term and what it means, as it is entered. */
export interface DictionaryWord {
  engWord: string;
  vnWord: string;
  idTypeOfDic: number;
}

export interface DictionaryEntry extends DictionaryWord {
  id_Dictionary: number;
}
