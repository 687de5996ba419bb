import type { PackingListItem, TheKhoCuonItem } from '../types';

/** Rolls that will be put on a location, as stock cards or as lines of a packing list. */
export interface RollsToPlace {
  listItemDetail: PackingListItem[];
  listTheKhoCuon: TheKhoCuonItem[];
}

export interface HandedOver extends RollsToPlace {
  /** Tells the screen where the rolls were selected that these are on their location now. */
  onPlaced?: (placed: readonly object[]) => void;
}

export interface CardsMove extends Pick<RollsToPlace, 'listTheKhoCuon'> {
  id_ViTriKho: number;
}

export interface ItemsMove extends Pick<RollsToPlace, 'listItemDetail'> {
  id_ViTriKho: number;
}
