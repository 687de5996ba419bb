import { useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { emptyTextOf, type Question, useReply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import dayjs from '@/utils/dates';

import { AuditCard, auditCards, ClassBadge } from './AuditCard';
import type { AuditCap } from './types';

interface Props {
  title: string;
  read: (tuNgay: string, denNgay: string) => Question<AuditCap[]>;
  open: (cap: AuditCap) => void;
}

const DAY = 'DD/MM/YYYY';

/** The month before this one and this one. */
const lately = (): Period => ({
  from: dayjs().subtract(1, 'month').startOf('month'),
  to: dayjs().endOf('month'),
});

/** Audits with something to mend. */
export function FixList({ title, read, open }: Props) {
  const [period, setPeriod] = useState(lately);
  const caps = useReply(read(period.from.format(DAY), period.to.format(DAY)));
  return (
    <FeatureScreen title={title}>
      <PeriodField kind="range" label="Thời gian" value={period} onChange={setPeriod} />
      <AppFlatList
        data={caps.reply}
        renderItem={({ item }) => (
          <AuditCard
            title={item.tenDonVi}
            day={item.ngayBatDau}
            lines={[
              ['Bộ tiêu chí', item.tenBoTieuChi],
              ['KH đánh giá', item.tenKhachHang],
              ['Số lỗi', item.soLoi],
              ['Khắc phục', item.daKhacPhuc],
              ['Điểm', `${item.tongDiem}/${item.tongDiem_BoTieuChi}`],
              ['Xếp loại', <ClassBadge key="class" {...item} />],
            ]}
            onPress={() => open(item)}
          />
        )}
        keyExtractor={({ idThucTe }) => String(idThucTe)}
        onRefresh={caps.reload}
        emptyText={caps.state === 'loaded' ? 'Không có lỗi cần khắc phục' : emptyTextOf(caps)}
        flatListProps={{ contentContainerStyle: auditCards }}
      />
    </FeatureScreen>
  );
}
