import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { FetchResult } from '@/components/hooks/useFetch';
import type { Loadable } from '@/components/hooks/useLoad';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { EmptyState, type NextStep } from '@/components/placeholders/EmptyState';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { commonStyles, scaleSize } from '@/theme';

import type { Kitchen } from './useKitchen';

interface Props<Day> {
  kitchen: Kitchen;
  dataSource: FetchResult<Day | null>;
  /** Request for the days that are marked in the calendar. */
  month: Loadable;
  /** Text shown if the kitchen has planned nothing; `nextStep` is the button below it. */
  none: string;
  nextStep?: NextStep;
  /** Content above the meal that scrolls with it, such as the calendar. */
  above?: ReactNode;
  children: (day: Day) => ReactNode;
}

/** The meal of a day. Says that there is none only once that is known, not while loading or after an error. */
export function DayScroll<Day extends object>({
  kitchen,
  dataSource: day,
  month,
  none,
  nextStep,
  above,
  children,
}: Props<Day>) {
  const reload = () => [kitchen.id === undefined ? kitchen.read : day, month].forEach(read => read.reload());
  const rest = () => {
    if (day.data) return children(day.data);
    if (day.state === 'loaded') return <EmptyState text={none} nextStep={nextStep} />;
    if (kitchen.id !== undefined)
      return <LoadingOrRetry key="day" dataSource={{ ...day, reload }} failed="Chưa tải được thực đơn" />;
    return kitchen.read.state === 'loaded' ? (
      <EmptyState text="Chưa có bếp ăn nào phục vụ đơn vị của bạn" />
    ) : (
      <LoadingOrRetry key="kitchens" dataSource={kitchen.read} failed="Chưa tải được danh sách bếp ăn" />
    );
  };
  return (
    <ScrollView
      style={commonStyles.flex}
      contentContainerStyle={styles.page}
      refreshControl={pullToRefresh(reload)}
    >
      {above}
      {rest()}
      {day.state === 'loaded' && month.state === 'failed' && (
        <EmptyState
          text="Chưa tải được các ngày khác trong tháng"
          nextStep={{ label: 'Thử lại', onPress: month.reload }}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: scaleSize(10), padding: scaleSize(10) },
});
