import { mockServiceUrl } from '../mockServices';
import type { RecognizedText } from './types';

export type * from './types';

/** Browsers can't read text on photos: the mock back end returns the text that was set for the next ones. */
export const recognizeText = async (_uri: string): Promise<RecognizedText> =>
  (await fetch(mockServiceUrl('photo-text'))).json();
