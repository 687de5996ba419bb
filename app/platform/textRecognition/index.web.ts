import { mockServiceUrl } from '../mockServices';
import type { RecognizedText } from './types';

export type * from './types';

/** Browsers can't read photos: the stand-in tells what it was told to see on the next ones. */
export const recognizeText = async (_uri: string): Promise<RecognizedText> =>
  (await fetch(mockServiceUrl('photo-text'))).json();
