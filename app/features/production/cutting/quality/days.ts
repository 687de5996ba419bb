import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import { type Section, sectionsBy } from '@/utils/sectionsBy';
import { hasWords } from '@/utils/vietnamese';

import type { CheckedLay } from './types';

/** Lay in the list of a day. `heading` is set for the first lay of each branch and item. */
export interface LayOfDay {
  lay: CheckedLay;
  heading: string | undefined;
}

/** Whether the item code has all words of the search, in any order. */
export const isSought = ({ maHang }: CheckedLay, search: string) => hasWords(maHang, search);

const dayOf = ({ ngayTrai }: CheckedLay) => `Ngày ${formatDate(ngayTrai, 'DD-MM-YYYY')}`;
const groupOf = ({ tenChiNhanh, maHang }: CheckedLay) => phrase`${tenChiNhanh}: ${maHang}`;

/** The lays of a month by day, and on each by branch and item. */
export const daysOf = (lays: readonly CheckedLay[]): Section<LayOfDay>[] =>
  sectionsBy(lays, dayOf)
    .sort((a, b) => a.key.localeCompare(b.key))
    .map(({ key, data }) => ({
      key,
      title: `${key} (${data.length})`,
      data: sectionsBy(data, groupOf).flatMap(group =>
        group.data.map((lay, index) => ({ lay, heading: index ? undefined : group.title })),
      ),
    }));
