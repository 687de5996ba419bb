import { actionsOf } from '@/store/actions';

import type { Drawings, OpenedPdf } from './types';

const action = actionsOf('app/features/pdfAnnotation/', async () => (await import('./sagas')).PdfSagas);

export const openSample = action('PDF_OPEN_SAMPLE', (onSuccess: (document: OpenedPdf) => void) => ({
  onSuccess,
}));

export const saveDrawings = action('PDF_SAVE_DRAWINGS', (uri: string, drawings: Drawings) => ({
  uri,
  drawings,
}));
