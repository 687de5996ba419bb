/*
 * Switches between two lists: 5,000 rows held in component state, and bills loaded page by page
 * through the store. The long list shows whether a change to one row leaves its neighbours
 * undrawn, which depends on stable callbacks and unchanged row objects. The paged list joins the
 * store's state, the getBills request and the chosen warehouse in usePagedList, then groups the
 * result by day.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { usePagedList } from '@/components/lists/usePagedList';
import type { SectionListHandle } from '@/components/lists/useScrollToLocation';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppFonts, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { type Bill, BillSlice, getBills } from './pagedBills';

const pages = [
  { id: 'long', name: '5.000 dòng' },
  { id: 'paged', name: 'Theo trang' },
];

export default function GalleryLists() {
  const [page, setPage] = useState('long');
  // Only the chosen list is mounted, so leaving the long list discards its choices and draw
  // counts.
  return (
    <FeatureScreen title="Lists" slice={BillSlice} busy={false}>
      <SegmentedHeader listItem={pages} value={page} onSelectedItem={setPage} />
      {page === 'long' ? <LongList /> : <PagedBills />}
    </FeatureScreen>
  );
}

interface Roll {
  id: number;
  chosen: boolean;
}

/** Shows how often the row was rendered: it must not re-render when its neighbour changes. */
function RollRow({ roll, onPress }: { roll: Roll; onPress: (id: number) => void }) {
  // A ref, because it survives renders and raising it does not cause another one. Counting in
  // state during render would make the row render again without end.
  const drawn = useRef(0);
  drawn.current++;
  return (
    <TouchableOpacity
      style={[styles.roll, roll.chosen && styles.chosen]}
      onPress={() => onPress(roll.id)}
      role="button"
    >
      <Text style={styles.text}>{`Cây vải ${roll.id}, vẽ ${drawn.current} lần`}</Text>
    </TouchableOpacity>
  );
}

function LongList() {
  const [rolls, setRolls] = useState(() =>
    Array.from({ length: 5000 }, (_, index) => ({ id: index + 1, chosen: false })),
  );
  // Replaces only the pressed roll and returns the same object for the rest: pressing roll 3 gives
  // one new object and leaves 4,999 identical. The functional update needs no rolls from the
  // closure, so the dependency list can be empty and choose keeps its identity. Both are needed
  // for neighbours to skip rendering.
  const choose = useCallback(
    (id: number) =>
      setRolls(held => held.map(roll => (roll.id === id ? { ...roll, chosen: !roll.chosen } : roll))),
    [],
  );
  // The useCallback inside the JSX is a hook like any other, so this list must stay unconditional
  // in LongList.
  return (
    <AppFlatList
      data={rolls}
      renderItem={useCallback(
        ({ item }: { item: Roll }) => (
          <RollRow roll={item} onPress={choose} />
        ),
        [choose],
      )}
      keyExtractor={roll => String(roll.id)}
      renderItemSeparator={() => <Divider />}
    />
  );
}

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const drawBill = ({ item }: { item: Bill }) => (
  <InfoListItem title={`Phiếu ${item.id}`} description={item.kho} bottomRight={item.ngay} />
);

/**
 * The id equals the name, so the selected id can go to getBills directly as kho.
 */
const warehouses = ['Kho vải', 'Kho phụ liệu', 'Kho trống', 'Mất mạng'].map(name => ({ id: name, name }));

function PagedBills() {
  const [kho, setKho] = useState('Kho vải');
  const held = useAppSelector(state => state.GalleryBillReducer);
  const list = usePagedList(held, getBills, { kho }, { emptyText: 'Chưa có phiếu' });
  const handle = useRef<SectionListHandle>(null);
  // One section for each ngay among the bills in list.data. The button below counts these sections
  // and not bills: with bills on 3 days it scrolls to sectionIndex 2, itemIndex 0, the start of
  // the last day held so far.
  const sections = sectionsBy(list.data, bill => bill.ngay);
  return (
    <>
      <SegmentedHeader listItem={warehouses} value={kho} onSelectedItem={setKho} />
      <Text style={styles.asked}>Đã hỏi: {held.asked.join(', ')}</Text>
      <AppSectionList
        {...list}
        ref={handle}
        data={sections}
        renderItem={drawBill}
        keyExtractor={bill => String(bill.id)}
        renderItemSeparator={() => <Divider />}
        titleSectionStyle={styles.day}
      />
      <AppButton
        label="Đến ngày cuối"
        colorSet="trans"
        onPress={() =>
          handle.current?.scrollToLocation({
            sectionIndex: sections.length - 1,
            itemIndex: 0,
            animated: false,
          })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  roll: { padding: AppMetrics.padding },
  chosen: { backgroundColor: AppColors.lightBlue1 },
  text: font(14, 'regular', AppColors.blackMVA),
  asked: { ...AppFonts.regular, color: AppColors.greyMVA, padding: scaleSize(8) },
  day: AppTexts.heading,
});
