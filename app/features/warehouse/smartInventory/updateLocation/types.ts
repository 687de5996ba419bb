import type { PackingListItem, TheKhoCuonItem } from '../types';

/** The rolls that are to be put on a location, as stock cards or as lines of a packing list. */
export interface RollsToPlace {
  listItemDetail: PackingListItem[];
  listTheKhoCuon: TheKhoCuonItem[];
}

export interface CardsMove {
  id_ViTriKho: number;
  id_TheKhoCuon: number[];
}

export interface ItemsMove {
  id_ViTriKho: number;
  id_ItemDetail: number[];
}
