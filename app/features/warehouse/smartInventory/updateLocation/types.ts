import type { PackingListItem, TheKhoCuonItem } from '../types';

/** The rolls that are to be put on a location, as stock cards or as lines of a packing list. */
export interface RollsToPlace {
  listItemDetail: PackingListItem[];
  listTheKhoCuon: TheKhoCuonItem[];
}

export interface HandedOver extends RollsToPlace {
  /** Tells the screen on which they were chosen that these are on their location. */
  onPlaced?: (placed: readonly object[]) => void;
}

export interface CardsMove extends Pick<RollsToPlace, 'listTheKhoCuon'> {
  id_ViTriKho: number;
}

export interface ItemsMove extends Pick<RollsToPlace, 'listItemDetail'> {
  id_ViTriKho: number;
}
