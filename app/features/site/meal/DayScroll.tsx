import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { Reading } from '@/components/hooks/useRead';
import type { Reply } from '@/components/hooks/useReply';
import { EmptySign, type NextStep } from '@/components/lists/EmptySign';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { ReadSign } from '@/components/lists/ReadSign';
import { commonStyles, scaleSize } from '@/theme';

import type { Kitchen } from './useKitchen';

interface Props<Day> {
  kitchen: Kitchen;
  of: Reply<Day | null>;
  /** What the calendar marks is read beside it. */
  month: Reading;
  /** What is said, and can be done, where the kitchen has planned nothing. */
  none: string;
  nextStep?: NextStep;
  /** Scrolls along, such as the calendar. */
  above?: ReactNode;
  children: (day: Day) => ReactNode;
}

/** The meal of a day. That there is none is said only when it is known. */
export function DayScroll<Day extends object>({
  kitchen,
  of: day,
  month,
  none,
  nextStep,
  above,
  children,
}: Props<Day>) {
  const reload = () => [kitchen.id === undefined ? kitchen.read : day, month].forEach(read => read.reload());
  const rest = () => {
    if (day.reply) return children(day.reply);
    if (day.state === 'loaded') return <EmptySign text={none} nextStep={nextStep} />;
    if (kitchen.id !== undefined)
      return <ReadSign key="day" of={{ ...day, reload }} failed="Chưa tải được thực đơn" />;
    return kitchen.read.state === 'loaded' ? (
      <EmptySign text="Chưa có bếp ăn nào phục vụ đơn vị của bạn" />
    ) : (
      <ReadSign key="kitchens" of={kitchen.read} failed="Chưa tải được danh sách bếp ăn" />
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
        <EmptySign
          text="Chưa biết những ngày khác trong tháng"
          nextStep={{ label: 'Thử lại', onPress: month.reload }}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: scaleSize(10), padding: scaleSize(10) },
});
