import { actionsOf } from '@/store/actions';

const action = actionsOf('app/features/VPS/viewer/', async () => (await import('./sagas')).ViewerSagas);

/** A document on the phone; `origin` is its URL, which tells the file type. */
export interface ShownDocument {
  uri: string;
  origin: string;
}

export const bringDocument = action(
  'VPS_VIEWER_BRING',
  (file: string, onSuccess: (document: ShownDocument) => void) => ({ file, onSuccess }),
);

export const keepDocument = action('VPS_VIEWER_KEEP', (document: ShownDocument) => ({ document }));
