import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import { type Section, sectionsBy } from '@/utils/sectionsBy';
import { hasWords } from '@/utils/vietnamese';

import type { CheckedLay } from './types';

/** A lay on its day; the first one of a branch and item bears their heading. */
export interface LayOfDay {
  lay: CheckedLay;
  heading: string | undefined;
}

/** Any order of the words finds an item's code. */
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
        group.data.map((lay, place) => ({ lay, heading: place ? undefined : group.title })),
      ),
    }));
