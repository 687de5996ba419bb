import { type ComponentProps, type ReactNode, useCallback, useMemo, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import type { Told } from '@/utils/common';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { Icon } from '../icons/Icon';
import { AppSectionList } from '../lists/AppSectionList';

interface Cell {
  id_ViTriKho: number;
  /** The row of shelving it stands in. */
  day: string;
}

interface Props<C> extends Pick<
  ComponentProps<typeof AppSectionList>,
  'onRefresh' | 'onLoadMore' | 'loadMore' | 'emptyText'
> {
  cells: Told<C>;
  /** How many stand side by side. */
  columns: number;
  /** Of a row of shelving. */
  titleOf: (group: Section<C>) => string;
  /** Define it outside the component, or with `useCallback`. */
  renderCell: (cell: C) => ReactNode;
  /** What the cells were searched by: what was found is unfolded. */
  search: string;
}

const idOf = (cells: Cell[]) => String(cells[0].id_ViTriKho);

/** The locations of a warehouse by rows of shelving, which unfold. Only what is in view is drawn. */
export function LocationDiagram<C extends Cell>({
  cells,
  columns,
  titleOf,
  renderCell,
  search,
  emptyText = Strings.common.emptyList,
  ...list
}: Props<C>) {
  const groups = useMemo(() => sectionsBy(cells, ({ day }) => day), [cells]);
  // A row of shelving stays as the user left it until something else is asked for: then none are here meanwhile.
  const [turned, setTurned] = useState({ search, keys: new Set<string>() });
  if (turned.search !== search || (!groups.length && turned.keys.size))
    setTurned({ search, keys: new Set() });
  const isOpen = (key: string) => turned.keys.has(key) !== (search !== '');
  const turn = (key: string) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setTurned(({ keys }) => {
      const next = new Set(keys);
      if (!next.delete(key)) next.add(key);
      return { search, keys: next };
    });
  };

  const linesOf = useMemo(
    () => new Map(groups.map(({ key, data }) => [key, inLines(data, columns)])),
    [groups, columns],
  );
  const renderLine = useCallback(
    ({ item }: { item: C[] }) => (
      <View style={styles.line}>
        {item.map((cell, place) => (
          <View key={place} style={{ width: `${100 / columns}%` }}>
            {renderCell(cell)}
          </View>
        ))}
      </View>
    ),
    [renderCell, columns],
  );
  return (
    <AppSectionList
      {...list}
      data={groups.map(({ key }, place) => ({ key, place, data: isOpen(key) ? linesOf.get(key)! : [] }))}
      keyExtractor={idOf}
      renderItem={renderLine}
      renderItemSeparator={() => null}
      sectionHeader={({ section: { key, place } }) => (
        <TouchableOpacity
          style={styles.bar}
          activeOpacity={0.8}
          onPress={() => turn(key)}
          role="button"
          aria-expanded={isOpen(key)}
        >
          <Text style={styles.title}>{titleOf(groups[place])}</Text>
          <Icon name={isOpen(key) ? 'chevron-up' : 'chevron-down'} size={22} color={AppColors.white} />
        </TouchableOpacity>
      )}
      emptyText={emptyText}
      sectionListProps={{ renderSectionFooter: () => <View style={styles.gap} /> }}
    />
  );
}

function inLines<C>(cells: readonly C[], columns: number): C[][] {
  const lines: C[][] = [];
  for (let place = 0; place < cells.length; place += columns) lines.push(cells.slice(place, place + columns));
  return lines;
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    flexDirection: 'row',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(12),
  },
  title: { ...AppTexts.strong, color: AppColors.white, flex: 1 },
  line: { flexDirection: 'row' },
  gap: { height: scaleSize(6) },
});
