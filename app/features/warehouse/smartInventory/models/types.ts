/** How much of a model of fabric fits; further fields travel with it. */
export const model = {
  modelNo: '',
  /** A text while it is typed. */
  soLuong_Max: 0 as number | string,
};
export type ModelItem = typeof model;
