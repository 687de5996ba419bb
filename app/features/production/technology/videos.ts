import { sectionsBy } from '@/utils/sectionsBy';

import type { QuickVideoGroup, QuickVideoItem } from './types';

/** Groups the videos by cluster of operations, in the order of the first videos. */
export const videosTTN = (results: readonly QuickVideoItem[]): QuickVideoGroup[] =>
  sectionsBy(results, ({ tenCum }) => tenCum).map(({ key: tenCum, data }) => ({ tenCum, data }));
