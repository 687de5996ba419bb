export const PREFIX = 'app/features/dictionary/';

/** A field of work; 0 stands for all of them. */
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

export const ALL_TYPES: DictionaryType = { id_Dictionary_Type: 0, name: 'Tất cả' };
