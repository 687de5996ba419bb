/*
 * Lists the audits of a period that have faults to repair, and opens the one pressed. The period
 * goes into the request as two dates in text form, while `shows` filters what has come back. Both
 * callers' filters and badges are plugged in through props, so the list itself knows nothing of
 * the kind of audit.
 */
import { type ReactNode } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { type FetchAction, useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import dayjs from '@/utils/dates';

import { AuditCard, auditCards, ClassBadge } from './AuditCard';
import { type Badge, badgeByPoints } from './classes';
import type { AuditCap } from './types';

interface Props<Cap> {
  title: string;
  /**
   * Both days are passed as DD/MM/YYYY.
   */
  read: (tuNgay: string, denNgay: string) => FetchAction<Cap[]>;
  open: (cap: Cap) => void;
  /** Label and name of the auditor, or of the customer. */
  auditor: (cap: Cap) => [label: string, name: string];
  /** Filters above the list; `shows` applies them. */
  filters?: ReactNode;
  /**
   * Applied to the data already read, so changing a filter needs no new request. Without it every
   * audit is shown.
   */
  shows?: (cap: Cap) => boolean;
  /**
   * Replaces the badge worked out from the points, for audits whose class is decided otherwise.
   */
  badgeOf?: (cap: Cap) => Badge;
}

const DAY = 'DD/MM/YYYY';

/** The month before this one and this one. */
const lately = (): Period => ({
  from: dayjs().subtract(1, 'month').startOf('month'),
  to: dayjs().endOf('month'),
});

/** Audits with something to mend. */
export function FixList<Cap extends AuditCap>({
  title,
  read,
  open,
  auditor,
  filters,
  shows = () => true,
  badgeOf = badgeByPoints,
}: Props<Cap>) {
  // On 15 March this starts as 1 February to 31 March, whole months at both ends.
  const [period, setPeriod] = useTodayDefaults(lately);
  // The action is made from the period on every render, so a newly chosen period is what gets
  // read.
  const caps = useFetch(read(period.from.format(DAY), period.to.format(DAY)));
  return (
    <FeatureScreen title={title}>
      <PeriodField required kind="range" label="Thời gian" value={period} onChange={setPeriod} />
      {filters}
      <AppFlatList
        data={caps.data?.filter(shows)}
        renderItem={({ item }) => (
          <AuditCard
            title={item.tenDonVi}
            day={item.ngayBatDau}
            lines={[
              ['Bộ tiêu chí', item.tenBoTieuChi],
              auditor(item),
              ['Số lỗi', item.soLoi],
              ['Khắc phục', item.daKhacPhuc],
              ['Điểm', `${item.tongDiem}/${item.tongDiem_BoTieuChi}`],
              ['Xếp loại', <ClassBadge key="class" {...badgeOf(item)} />],
            ]}
            onPress={() => open(item)}
          />
        )}
        keyExtractor={({ idThucTe }) => String(idThucTe)}
        dataSource={caps}
        emptyText="Không có lỗi cần khắc phục"
        flatListProps={{ contentContainerStyle: auditCards }}
      />
    </FeatureScreen>
  );
}
