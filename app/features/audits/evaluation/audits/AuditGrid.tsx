import { useMemo } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { useAppSelector } from '@/store/hooks';
import { AppColors, inkOn } from '@/theme';
import dayjs from '@/utils/dates';

import { classColor } from './classes';
import { auditIn, daysOf } from './days';
import type { AuditKind } from './kinds';
import type { AuditedUnit } from './types';

const DAY = 'DD/MM/YYYY';
const thisMonth = (): Period => ({ from: dayjs().startOf('month'), to: dayjs().endOf('month') });

/** Which units were audited on which days, and how they did. A cell opens its audit, or a new one. */
export function AuditGrid({ kind }: { kind: AuditKind }) {
  const { requests, loaiDG, title, unitHeading, open } = kind;
  // Re-renders when the rights are loaded, which may be after the screen has opened.
  useAppSelector(state => state.EvaluationReducer.permissions);
  const mayUpdate = kind.mayUpdate();
  const [period, setPeriod] = useTodayDefaults(thisMonth);
  const units = useFetch(requests.loadBranch());
  const audits = useFetch(requests.loadAudits(loaiDG, period.from.format(DAY), period.to.format(DAY)));

  const columns = useMemo((): WideColumn<AuditedUnit>[] => {
    const found = audits.data;
    return [
      { title: unitHeading, width: 26, text: ({ tenTat }) => tenTat, bold: true },
      ...daysOf(period).map((day): WideColumn<AuditedUnit> => {
        const classOf = (unit: AuditedUnit) => auditIn(found, unit, day)?.xepLoai ?? '';
        const colorOf = (unit: AuditedUnit) => classColor(classOf(unit));
        return {
          title: day.format('DD/MM'),
          width: 13,
          align: 'center',
          bold: true,
          headColor: day.isSame(dayjs(), 'day') ? AppColors.orangeMVA : undefined,
          text: classOf,
          background: colorOf,
          color: unit => {
            const ground = colorOf(unit);
            return ground && inkOn(ground);
          },
          // No new audit until the audits have loaded, as the day may already have one.
          press: unit => {
            const audit = auditIn(found, unit, day);
            const { donViID, tenTat } = unit;
            return audit || (found && mayUpdate)
              ? () => open({ donViID, ngayKiemTra: day.valueOf(), ...audit, tenTat })
              : undefined;
          },
        };
      }),
    ];
  }, [audits.data, period, unitHeading, open, mayUpdate]);
  return (
    <FeatureScreen title={title}>
      <PeriodField required kind="range" label="Thời gian" value={period} onChange={setPeriod} />
      <WideTable
        columns={columns}
        startAt={Math.max(1, columns.findIndex(({ headColor }) => headColor) - 1)}
        rows={units.data}
        rowHeight={44}
        textSize={14}
        headColor={AppColors.section}
        dataSource={units}
        onRefresh={() => {
          units.reload();
          audits.reload();
        }}
      >
        {/* Without it, empty cells would say that there were no audits. */}
        <LoadingOrRetry dataSource={audits} failed="Chưa tải được kết quả đánh giá" />
      </WideTable>
    </FeatureScreen>
  );
}
