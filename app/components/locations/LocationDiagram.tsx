import { type ComponentProps, type ReactNode, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MaybeList } from '@/utils/common';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import type { AppSectionList } from '../lists/AppSectionList';
import { FoldingSections } from '../lists/FoldingSections';

interface Cell {
  id_ViTriKho: number;
  /** The row of shelving it stands in. */
  day: string;
}

interface Props<C> extends Pick<
  ComponentProps<typeof AppSectionList>,
  'dataSource' | 'onRefresh' | 'refreshing' | 'onLoadMore' | 'loadMore' | 'emptyText' | 'nextStep'
> {
  cells: MaybeList<C>;
  /** How many stand side by side. */
  columns: number;
  /** Title of a row of shelving. */
  titleOf: (group: Section<C>) => string;
  /** Define it outside the component, or with `useCallback`. */
  renderCell: (cell: C) => ReactNode;
  /** Search text of the cells: while there is one, the rows of shelving are unfolded. */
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
  ...list
}: Props<C>) {
  const sections = useMemo(
    () =>
      sectionsBy(cells, ({ day }) => day).map(group => ({
        key: group.key,
        title: titleOf(group),
        data: inLines(group.data, columns),
      })),
    [cells, columns, titleOf],
  );
  const renderLine = useCallback(
    ({ item }: { item: C[] }) => (
      <View style={styles.line}>
        {item.map((cell, index) => (
          <View key={index} style={{ width: `${100 / columns}%` }}>
            {renderCell(cell)}
          </View>
        ))}
      </View>
    ),
    [renderCell, columns],
  );
  return (
    <FoldingSections
      {...list}
      sections={sections}
      search={search}
      keyExtractor={idOf}
      renderItem={renderLine}
    />
  );
}

function inLines<C>(cells: readonly C[], columns: number): C[][] {
  const lines: C[][] = [];
  for (let index = 0; index < cells.length; index += columns) lines.push(cells.slice(index, index + columns));
  return lines;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
});
