/*
 * Shows a fetched list of branches with their number of checks, grouped into sections. The rows
 * from `dataSource` pass through `sectionsOf`, by default `inMonths`, and each resulting item
 * becomes a `CountRow` that hands its whole record to `onOpen` when pressed. The same `dataSource`
 * also goes to the list itself, and the remaining props to `FeatureScreen`.
 */
import { type ComponentProps, useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';
import type { Section } from '@/utils/sectionsBy';
import replaceChiNhanh from '@/utils/shorteners';

import { FloatingButton } from '../buttons/FloatingButton';
import type { FetchResult } from '../hooks/useFetch';
import { AppSectionList } from '../lists/AppSectionList';
import { CountHeads, CountRow } from '../rows/CountRow';
import { Divider } from '../rows/Divider';
import { FeatureScreen } from '../screens/FeatureScreen';
import { type CheckMonth, inMonths } from './months';

interface Props<Month> extends Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title' | 'children'> {
  dataSource: FetchResult<{ results: Month[] }>;
  /** Define it outside the component. */
  sectionsOf?: (rows: readonly Month[]) => Section<Month>[];
  /** Define it outside the component, or with `useCallback`. */
  onOpen: (month: Month) => void;
  /** Missing if the user may not create a check. */
  onAdd?: () => void;
}

/**
 * One shared array, as a new `[]` on each render would count as a changed dependency and make
 * `useMemo` group again. Being `never[]`, it fits every `Month` type.
 */
const none: never[] = [];

/** How often each branch was checked, month by month; new checks begin here. */
export function CheckMonths<Month extends CheckMonth>({
  dataSource,
  sectionsOf = inMonths,
  onOpen,
  onAdd,
  children,
  ...frame
}: Props<Month>) {
  // Without data, `results` falls back to `none`, so `sectionsOf` gets an empty array and never
  // undefined.
  const { results = none } = dataSource.data ?? {};
  const sections = useMemo(() => sectionsOf(results), [sectionsOf, results]);
  // Stays the same function until `onOpen` changes, so a new `onOpen` on each render would give
  // the list a new `renderItem` each time.
  const renderMonth = useCallback(
    ({ item }: { item: Month }) => (
      <CountRow name={replaceChiNhanh(item.tenDonVi)} count={item.tongSo} onPress={() => onOpen(item)} />
    ),
    [onOpen],
  );
  return (
    <FeatureScreen {...frame}>
      <CountHeads name="Chi nhánh" count="Số lần kiểm" />
      <AppSectionList<Month, Section<Month>>
        data={sections}
        renderItem={renderMonth}
        keyExtractor={({ donViID }) => String(donViID)}
        renderItemSeparator={Divider}
        headerStyle={styles.month}
        titleSectionStyle={AppTexts.onColour}
        dataSource={dataSource}
        sectionListProps={{ contentContainerStyle: styles.list }}
      />
      {onAdd && <FloatingButton label="Tạo lần kiểm tra" onPress={onAdd} />}
      {children}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  month: { backgroundColor: AppColors.deepAccent, paddingVertical: scaleSize(6) },
  // Keeps the last row clear of the floating button.
  list: { paddingBottom: scaleSize(80) },
});
