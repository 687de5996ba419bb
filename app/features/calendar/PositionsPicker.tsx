/*
 * Keeps the ticks of a searchable sheet in a draft of its own: taps and the header row change only
 * that draft, and confirming hands the whole of it to the parent. The parent opens the sheet
 * through the ref, and each opening starts again from `positions`, so ticks that were not
 * confirmed are dropped.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CheckRow, TickBox } from '@/components/rows/CheckRow';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { AppTexts, scaleSize } from '@/theme';

import type { PositionItem } from './types';

interface Props {
  ref: Ref<Pick<SelectHandle, 'showModal'>>;
  positions: PositionItem[];
  /** Gets all of them, each with its mark. */
  onConfirm: (positions: PositionItem[]) => void;
}

/**
 * Both IDs count: by `chucVuID` alone, a tap would flip that position in every unit that has it.
 */
const isSame = (a: PositionItem, b: PositionItem) =>
  a.chucVuID === b.chucVuID && a.donViID_Cha === b.donViID_Cha;

/** The list after a tap on a position, of which units can have several entries. */
export const flipped = (list: PositionItem[], tapped: PositionItem): PositionItem[] =>
  list.map(position =>
    isSame(position, tapped) ? { ...position, isTheoDoi: !position.isTheoDoi } : position,
  );

/** Chooses the positions whose people's calendars are followed. */
export function PositionsPicker({ ref, positions, onConfirm }: Props) {
  const sheet = useRef<SelectHandle>(null);
  // `positions` is read here at the first render only; later values reach the draft through
  // `showModal`.
  const [draft, setDraft] = useState(positions);
  // Without a dependency list the handle is renewed on each render, so `showModal` copies the
  // current `positions`, not those of the first render.
  useImperativeHandle(ref, () => ({
    showModal: () => {
      setDraft(positions);
      sheet.current?.showModal();
    },
  }));
  // Also true for an empty list.
  const all = draft.every(({ isTheoDoi }) => isTheoDoi);
  return (
    <SelectModal
      ref={sheet}
      title="Chọn chức vụ"
      searchLabel="Tìm chức vụ"
      allowSearch
      items={draft}
      renderItemText={({ tenChucVu }) => tenChucVu}
      renderItem={({ tenChucVu, laLanhDao, isTheoDoi }) => (
        <View style={styles.row}>
          <TickBox ticked={isTheoDoi} />
          <Text style={laLanhDao ? AppTexts.strong : AppTexts.body}>{tenChucVu}</Text>
        </View>
      )}
      selectedItems={draft.filter(({ isTheoDoi }) => isTheoDoi)}
      checkSelected={(chosen, position) => chosen.some(other => isSame(other, position))}
      onSelected={(_, tapped) => setDraft(held => flipped(held, tapped))}
      multiple
      onConfirm={() => onConfirm(draft)}
      header={
        <CheckRow
          title="TẤT CẢ"
          checked={all}
          onChange={isTheoDoi => setDraft(held => held.map(position => ({ ...position, isTheoDoi })))}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
});
