import { type ComponentProps, useCallback, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { LocationCell } from '@/components/locations/LocationCell';
import { InfoRow } from '@/components/rows/InfoRow';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate, sameDay } from '@/utils/dates';
import { formatNumber, percentOf } from '@/utils/numbers';
import type { Section } from '@/utils/sectionsBy';

import { heldOn, placeName, type Shelf, shelvesOf, type View as Looked } from './shelves';
import { stateOf } from './states';
import type { Cell } from './types';

interface Props extends Pick<
  ComponentProps<typeof AppSectionList>,
  'dataSource' | 'onRefresh' | 'toChoose' | 'listHeader'
> {
  cells: readonly Cell[] | undefined;
  view: Looked;
  onPress: (cell: Cell) => void;
}

/** Formats the end of a batch: only the time if it is today, otherwise with the day. */
const endText = (end: string) => formatDate(end, sameDay(end, Date.now()) ? 'HH:mm' : 'HH:mm DD/MM');

function linesOf(cell: Cell, view: Looked, state: string | undefined): string[] {
  const held = heldOn(cell);
  if (!held) return ['Trống'];
  const { maHang = '', ketQua, sucChua, thoiGian_KetThucTe } = cell;
  if (view === 'batches' && thoiGian_KetThucTe)
    return [maHang, state ?? (ketQua === undefined ? '' : 'Đã kiểm tra'), endText(thoiGian_KetThucTe)];
  return [maHang, sucChua === undefined ? '' : `Còn ${formatNumber(Math.max(sucChua - held, 0))} chỗ`];
}

function Place({ cell, view, onPress }: { cell: Cell } & Pick<Props, 'view' | 'onPress'>) {
  // Re-renders every minute, as a batch that is drying now will be due for its check.
  useMinuteTick();
  const held = heldOn(cell);
  const state = held ? stateOf(cell, Date.now()) : undefined;
  const percent = percentOf(held, cell.sucChua);
  return (
    <LocationCell
      name={placeName(cell)}
      stripColor={
        view === 'places'
          ? AppColors.deepAccent
          : (state?.color ?? (held ? AppColors.greyMVA : AppColors.lineDivider))
      }
      ground={view === 'batches' && state ? `${state.color}40` : undefined}
      lines={linesOf(cell, view, state?.name)}
      fill={{ percent, count: String(formatNumber(held)), text: percent?.toFixed(0) ?? '– ', half: 50 }}
      onPress={() => onPress(cell)}
    />
  );
}

const rowKey = (row: Section<Cell>) => row.key;

const PER_LINE = 3;

/** Splits a row of places into lines, as the list only renders those in view. The first has the row's name. */
function inLines({ key, title, data }: Section<Cell>): Section<Cell>[] {
  const lines = Array.from({ length: Math.ceil(data.length / PER_LINE) }, (_, line) => line);
  return lines.map(line => ({
    key: `${key} ${line}`,
    title: line ? '' : title,
    data: data.slice(line * PER_LINE, (line + 1) * PER_LINE),
  }));
}

/** Plan of a drying room: its shelves, their rows and the places on them. */
export function RoomPlan({ cells, view, onPress, ...list }: Props) {
  const shelves = useMemo(
    () => cells && shelvesOf(cells, view).map(shelf => ({ ...shelf, data: shelf.data.flatMap(inLines) })),
    [cells, view],
  );
  const renderRow = useCallback(
    ({ item: { title, data } }: { item: Section<Cell> }) => (
      <View style={styles.row}>
        {title !== '' && <Text style={styles.rowName}>{title}</Text>}
        <View style={styles.places}>
          {data.map(cell => (
            <View key={cell.id_ViTri} style={styles.place}>
              <Place cell={cell} view={view} onPress={onPress} />
            </View>
          ))}
        </View>
      </View>
    ),
    [view, onPress],
  );
  return (
    <AppSectionList<Section<Cell>, Shelf>
      {...list}
      data={shelves}
      keyExtractor={rowKey}
      renderItem={renderRow}
      renderItemSeparator={noGap}
      sectionHeader={({ section: { title, total } }) => (
        <InfoRow name={`Kệ ${title}`} description={`${formatNumber(total)} SP`} />
      )}
    />
  );
}

const noGap = () => null;

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(6) },
  rowName: { ...AppTexts.caption, marginLeft: scaleSize(4), marginTop: scaleSize(6) },
  places: { flexDirection: 'row' },
  place: { padding: scaleSize(2), width: `${100 / PER_LINE}%` },
});
