import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import type { WhyEmpty } from '../placeholders/EmptyState';
import { AppSectionList } from './AppSectionList';
import type { ListProps } from './PagedListScreen';

type Label = string | number | null | undefined;

interface Props<T>
  extends
    Pick<ListProps<T>, 'data'>,
    Partial<Omit<ListProps<T>, 'data' | 'dataSource'>>,
    Pick<WhyEmpty, 'dataSource'>,
    Pick<ComponentProps<typeof AppSectionList<T, Section<T>>>, 'sectionHeader' | 'sectionListProps'> {
  /** What the rows of a section share, such as their day. Define it outside the component. */
  sectionOf: (row: T) => Label;
  /** Title of the section; by default what `sectionOf` returns. */
  titleOf?: (row: T) => Label;
  centred?: boolean;
}

const Gap = () => <View style={styles.gap} />;

/**
 * Rows under the headers of their sections, such as those of a `PagedListScreen`:
 * `renderList={list => <SectionedRows …/>}`.
 */
export function SectionedRows<T>({ data, sectionOf, titleOf, centred, ...list }: Props<T>) {
  const sections = useMemo(() => sectionsBy(data, sectionOf, titleOf), [data, sectionOf, titleOf]);
  return (
    <AppSectionList<T, Section<T>>
      {...list}
      data={sections}
      renderItemSeparator={Gap}
      headerStyle={styles.header}
      titleSectionStyle={[styles.title, centred && styles.centred]}
    />
  );
}

const styles = StyleSheet.create({
  gap: { height: scaleSize(8) },
  header: { backgroundColor: AppColors.deepAccent, paddingVertical: scaleSize(6) },
  title: font(13, 'bold', AppColors.white),
  centred: { textAlign: 'center' },
});
