/*
 * Shows the checks of one day in a table, and the time slots of one person in a sheet above it.
 * The day is state here and is formatted into the request, while `LightReport` does the filtering
 * by place. Pressing a row stores only the person's ID; the sheet's contents are then picked from
 * the report already loaded. Units are loaded separately, just to give branches a short name, and
 * the branch's code serves until one is found.
 */
import { useState } from 'react';

import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { nameBelow } from '@/components/tables/nameBelow';
import { Strings } from '@/i18n';
import { replaceToMay } from '@/utils/shorteners';

import { useProductionUnits } from '../../reports/useProductionUnits';
import { DAY } from '../../types';
import { LightReport } from '../LightReport';
import { LightSign } from '../LightSign';
import { getReportTrafficLight_ByMocGio } from '../requests';
import { lightOf, type Slot, slotsOf } from '../slots';
import type { QCTrafficLightItem } from '../types';

/**
 * A row is one check, so a person checked several times has several rows. That is why the row ID
 * joins `maNS` with the time of the check.
 */
const columns: Column<QCTrafficLightItem>[] = [
  {
    title: 'Họ tên',
    width: 40,
    ...nameBelow(
      ({ maNS }) => maNS,
      ({ hoTen }) => hoTen,
    ),
  },
  { title: 'Tổ', width: 24, align: 'center', text: ({ tenPhongBan }) => replaceToMay(tenPhongBan) },
  { title: 'Số lỗi', width: 18, align: 'center', text: ({ soLoi }) => soLoi },
  {
    title: 'Đèn',
    width: 18,
    align: 'center',
    // Text and element both go through `lightOf`, so they agree: 1 error is yellow, 2 are red.
    text: ({ soLoi }) => lightOf(soLoi).name,
    element: ({ soLoi }) => <LightSign light={lightOf(soLoi)} />,
  },
];

/**
 * One row for each slot of the shift, including those without a check. `??` replaces only a
 * missing count with "_", so 0 errors still show as 0.
 */
const slotColumns: Column<Slot>[] = [
  { title: 'Mốc giờ', width: 50, text: ({ label }) => label },
  { title: 'Số lỗi', width: 25, align: 'center', text: ({ soLoi }) => soLoi ?? '_' },
  {
    title: 'Đèn',
    width: 25,
    align: 'center',
    text: ({ light }) => light.name,
    element: ({ light }) => <LightSign light={light} />,
  },
];

/** The checks of a day; each leads to the whole day of who was checked. */
export default function QCReportTrafficLightByMocGio() {
  const [day, setDay] = useDay();
  // Undefined while the sheet is closed.
  const [person, setPerson] = useState<string>();
  const { units } = useProductionUnits();
  const report = useFetch(getReportTrafficLight_ByMocGio(day.format(DAY)));
  // Without a person nothing matches, and the empty list keeps the sheet hidden. The order of the
  // report is kept, which matters because `slotsOf` takes the first match for each slot.
  const checks = (report.data?.results ?? []).filter(({ maNS }) => maNS === person);
  return (
    <LightReport
      title={Strings.screens.quality.qcTrafficLightByMocGio}
      kind="day"
      period={day}
      onPeriod={setDay}
      report={report}
      branchOf={({ maChiNhanh }) => units.find(({ maDonVi }) => maDonVi === maChiNhanh)?.tenTat ?? maChiNhanh}
      columns={columns}
      idOf={({ maNS, thoiGianTao }) => `${maNS} ${thoiGianTao}`}
      onRowPress={({ maNS }) => setPerson(maNS)}
    >
      <BottomSheet
        visible={checks.length > 0}
        onClose={() => setPerson(undefined)}
        title={checks[0]?.hoTen || 'Chi tiết'}
      >
        <DataTable columns={slotColumns} rows={slotsOf(checks)} idOf={({ label }) => label} textSize={16} />
      </BottomSheet>
    </LightReport>
  );
}
