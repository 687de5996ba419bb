/*
 * Filters a long generated list by the search text, groups the matches by day and shows them as
 * collapsible sections. The header feeds the search, which drives both the filtering here and the
 * search prop of the sections. A segmented control switches whether the sections remember what was
 * opened.
 */
import { useCallback, useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { FoldingSections } from '@/components/lists/FoldingSections';
import { FoldPanel } from '@/components/rows/FoldPanel';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { AppColors } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';
import { textMatches } from '@/utils/vietnamese';

interface Lay {
  id: number;
  day: string;
  item: string;
}

const items = ['AK-2201', 'VD-341', 'SM-905', 'QJ-118'];
/**
 * Spreads 600 entries over 30 days, 20 a day. Entry 30 is again on 'Ngày 1' but has code SM-905,
 * as 30 % 4 is 2. Each day holds just two of the codes: VD-341, for instance, falls only on
 * even-numbered days.
 */
const lays = Array.from({ length: 600 }, (_, id): Lay => ({
  id,
  day: `Ngày ${(id % 30) + 1}`,
  item: `${items[id % 4]}/${id}`,
}));

const kinds = [
  { id: 'search', name: 'Mở khi tìm' },
  { id: 'remembers', name: 'Nhớ đã mở' },
];

/** Collapsible sections of a long list and of a page. */
export default function GalleryFolds() {
  const { search, props } = useSearch('type');
  // Also the key of FoldingSections, so switching remounts it and open sections from one mode
  // cannot carry over into the other.
  const [kind, setKind] = useState('search');
  const found = lays.filter(({ item }) => textMatches(item, search));
  const renderLay = useCallback(({ item }: { item: Lay }) => <InfoListItem title={item.item} />, []);
  return (
    <FeatureScreen
      header={<SearchHeader title="Folds" goBack={useWayBack()} {...props} placeHolder="Mã hàng" />}
    >
      <SegmentedHeader listItem={kinds} value={kind} onSelectedItem={setKind} />
      <FoldPanel title="Mô tả" color={AppColors.orangeMVA}>
        <InfoListItem title="Kiểm sau gấp" />
      </FoldPanel>
      <FoldingSections
        key={kind}
        sections={sectionsBy(found, ({ day }) => day)}
        search={search}
        remembers={kind === 'remembers'}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderLay}
      />
    </FeatureScreen>
  );
}
