import TextRecognition from '@react-native-ml-kit/text-recognition';

import type { RecognizedText } from './types';

export type * from './types';

/** What is written on a photo. */
export const recognizeText = (uri: string): Promise<RecognizedText> => TextRecognition.recognize(uri);
