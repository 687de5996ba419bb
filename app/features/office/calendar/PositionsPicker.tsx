/*
 * Shows a searchable list of positions with tick boxes and edits a draft of it. The draft and the
 * props that tie it to the sheet come from useUntilConfirmed, which also receives `ref` and
 * `onConfirm`. A tap on a row and the "TẤT CẢ" row both build a new list and pass it to `change`,
 * so the objects in `positions` are not mutated.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { Loadable } from '@/components/hooks/useLoad';
import { CheckRow, TickBox } from '@/components/rows/CheckRow';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { useUntilConfirmed } from '@/components/select/useUntilConfirmed';
import { AppTexts, scaleSize } from '@/theme';

import type { PositionItem } from './types';

interface Props {
  ref: Ref<Pick<SelectHandle, 'showModal'>>;
  positions: PositionItem[];
  read: Loadable;
  /** Called if a selection has changed, with all positions. */
  onConfirm: (positions: PositionItem[]) => void;
}

/**
 * A position is identified by both IDs: chucVuID 5 under unit 1 and under unit 2 are different
 * rows. isTheoDoi stays out of the comparison, as it is the value being toggled.
 */
const isSame = (a: PositionItem, b: PositionItem) =>
  a.chucVuID === b.chucVuID && a.donViID_Cha === b.donViID_Cha;

/** Toggles a position; a unit can have several entries for it. */
const flipped = (list: PositionItem[], tapped: PositionItem): PositionItem[] =>
  list.map(position =>
    isSame(position, tapped) ? { ...position, isTheoDoi: !position.isTheoDoi } : position,
  );

/** Chooses the positions whose people's calendars are followed. */
export function PositionsPicker({ ref, positions, read, onConfirm }: Props) {
  const { draft, change, sheet } = useUntilConfirmed(ref, positions, onConfirm);
  // Looks at the whole draft, not at what a search leaves visible. On an empty list `every` gives
  // true, so the header is shown only if there are positions.
  const all = draft.every(({ isTheoDoi }) => isTheoDoi);
  return (
    <SelectModal
      {...sheet}
      title="Chọn chức vụ"
      searchLabel="Tìm chức vụ"
      allowSearch
      items={draft}
      read={read}
      renderItemText={({ tenChucVu }) => tenChucVu}
      renderItem={({ tenChucVu, laLanhDao, isTheoDoi }) => (
        <View style={styles.row}>
          <TickBox ticked={isTheoDoi} />
          <Text style={laLanhDao ? AppTexts.strong : AppTexts.body}>{tenChucVu}</Text>
        </View>
      )}
      selectedItems={draft.filter(({ isTheoDoi }) => isTheoDoi)}
      checkSelected={(chosen, position) => chosen.some(other => isSame(other, position))}
      onSelected={(_, tapped) => change(flipped(draft, tapped))}
      multiple
      header={
        positions.length > 0 && (
          <CheckRow
            title="TẤT CẢ"
            checked={all}
            onChange={isTheoDoi => change(draft.map(position => ({ ...position, isTheoDoi })))}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
});
