/** Capacity of a location for a model of fabric. Further fields of the response are sent back unchanged. */
export const model = {
  modelNo: '',
  /** A text once the user has edited it. */
  soLuong_Max: 0 as number | string,
};
export type ModelItem = typeof model;
