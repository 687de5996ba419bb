/** How much of a model of fabric fits; further fields travel with it. */
export interface ModelItem {
  modelNo: string;
  /** A text while it is typed. */
  soLuong_Max: number | string;
}
