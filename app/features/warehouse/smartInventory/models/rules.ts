import type { ModelItem } from './types';

/** Removes each comma that is followed by a space from the code of a new model, together with the space. */
export const newModel = ({ modelNo, soLuong_Max }: ModelItem): ModelItem => ({
  modelNo: modelNo.replaceAll(', ', ''),
  soLuong_Max,
});
