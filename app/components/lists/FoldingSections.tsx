import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isAllOmitted } from '@/services/response/isAllOmitted';
import { scaleSize } from '@/theme';
import type { Section } from '@/utils/sectionsBy';

import { FoldBar } from '../rows/FoldBar';
import { AppSectionList } from './AppSectionList';

interface Props<T> extends Omit<
  ComponentProps<typeof AppSectionList<T, Section<T>>>,
  'data' | 'sectionHeader'
> {
  /** `sectionsBy` makes them from rows. */
  sections: Section<T>[];
  /** What the rows were searched by: what was found stands open. */
  search: string;
  /** For lists by day: a section stays as the user left it, whatever is asked for, and the only one stands open. */
  remembers?: boolean;
}

/** Rows in sections that fold. Only what stands open and is in view is drawn. */
export function FoldingSections<T>({ sections, search, remembers = false, ...list }: Props<T>) {
  const [turned, setTurned] = useState({ search, open: new Map<string, boolean>() });
  // Otherwise until something else is asked for: then no sections are here meanwhile.
  if (!remembers && (turned.search !== search || (!sections.length && turned.open.size)))
    setTurned({ search, open: new Map() });
  const isOpen = (key: string) => turned.open.get(key) ?? (!remembers && search !== '');
  const turn = (key: string, open: boolean) =>
    setTurned(held => ({ search, open: new Map(held.open).set(key, open) }));
  const [first, second] = sections;
  if (remembers && first && !second && !turned.open.has(first.key)) turn(first.key, true);
  // Folded, rows that tell nothing would pass for none.
  const isUnknown = sections.every(({ data }) => isAllOmitted(data));
  return (
    <AppSectionList<T, Section<T>>
      renderItemSeparator={noGap}
      {...list}
      data={sections.map(section => (isOpen(section.key) || isUnknown ? section : { ...section, data: [] }))}
      sectionHeader={({ section: { key, title } }) => (
        <FoldBar title={title} open={isOpen(key)} onTurn={() => turn(key, !isOpen(key))} />
      )}
      sectionListProps={{ renderSectionFooter: () => <View style={styles.gap} />, ...list.sectionListProps }}
    />
  );
}

const noGap = () => null;

const styles = StyleSheet.create({ gap: { height: scaleSize(6) } });
