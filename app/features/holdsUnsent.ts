import { anyUnsaved } from '@/components/unsaved/HoldingScreen';
import { anyKept } from '@/components/unsaved/places';

import { features } from './registered';

/**
 * Whether the phone holds changes that never reached the back end and would be lost with the sign-in. What can't be
 * told counts as unsent: a needless warning costs less than lost work.
 */
export const holdsUnsent = async () =>
  anyUnsaved() ||
  anyKept() ||
  (await Promise.all(features.map(({ unsent }) => unsent?.().catch(() => true)))).some(Boolean);
