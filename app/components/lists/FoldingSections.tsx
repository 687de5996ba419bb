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
  /** Search text of the rows: while there is one, the sections are unfolded. */
  search: string;
  /**
   * For lists by day: sections stay folded or unfolded when the search or filter changes, and a single section
   * is unfolded.
   */
  remembers?: boolean;
}

/** Rows in sections that fold. Only what stands open and is in view is drawn. */
export function FoldingSections<T>({ sections, search, remembers = false, ...list }: Props<T>) {
  const [turned, setTurned] = useState({ search, open: new Map<string, boolean>() });
  // Folds all sections again when the search changes, or the filter: while that loads there are no sections.
  if (!remembers && (turned.search !== search || (!sections.length && turned.open.size)))
    setTurned({ search, open: new Map() });
  const isOpen = (key: string) => turned.open.get(key) ?? (!remembers && search !== '');
  const turn = (key: string, open: boolean) =>
    setTurned(held => ({ search, open: new Map(held.open).set(key, open) }));
  const [first, second] = sections;
  if (remembers && first && !second && !turned.open.has(first.key)) turn(first.key, true);
  // If the response omits all known fields, the rows are passed on even if folded: the list then says that the
  // data is missing.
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
