/*
 * Shows the people who have entered nothing in a week, grouped by unit, with an amount for each
 * person and a sum for each unit. The fetched rows go through `notEnteredUnits`, and the resulting
 * groups feed both the choices of the unit field and, once narrowed to the chosen unit,
 * `PeopleTable`. Until data arrives, both work from an empty list.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceField } from '@/components/select/ChoiceField';
import { AppTexts, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getReportChuaNhap } from '../requests';
import { texts } from '../texts';
import type { GembaNotEnteredRow } from '../types';
import { PeopleTable } from './PeopleTable';
import type { ReportQuery } from './period';
import { notEnteredUnits, type UnitRows } from './rules';

/**
 * Kept outside the component because `PeopleTable` rebuilds its columns whenever this array's
 * identity changes. The widths add up to 100 (45 + 30 + 25). The first column has no `unitText`,
 * so a unit's row shows the unit's title there.
 */
const columns = [
  {
    title: texts.fullname,
    width: 45,
    text: ({ hoTen, maNS }: GembaNotEnteredRow) => phrase`${hoTen}\n${maNS}`,
  },
  {
    title: 'Chức vụ',
    width: 30,
    text: ({ tenChucVu }: GembaNotEnteredRow) => tenChucVu,
    unitText: ({ data }: UnitRows<GembaNotEnteredRow>) => `Số người: ${data.length}`,
  },
  {
    title: 'Số tiền',
    width: 25,
    text: ({ soTien }: GembaNotEnteredRow) => formatNumberWithoutDecimal(soTien),
    // Sums the raw amounts and formats only the result: 50000 and 20000 are added as 70000 before
    // formatting.
    unitText: ({ data }: UnitRows<GembaNotEnteredRow>) =>
      formatNumberWithoutDecimal(sumOf(data, ({ soTien }) => soTien)),
  },
];

/** Who has entered nothing, and what that costs. */
export function GembaNotEnteredReport({ week, year }: Pick<ReportQuery, 'week' | 'year'>) {
  const report = useFetch(getReportChuaNhap(week, year));
  const [unit, setUnit] = useState(texts.all);
  // The fallback to an empty array sits inside the memo; outside, each render without data would
  // create a new array and regroup.
  const units = useMemo(() => notEnteredUnits(report.data ?? []), [report.data]);
  const shown = useMemo(
    () => units.filter(({ title }) => unit === texts.all || title === unit),
    [units, unit],
  );
  return (
    <>
      <Text style={styles.notice}>Nhập Gemba được tính đến 17h30 thứ 7 hàng tuần</Text>
      <ChoiceField
        required
        label={texts.chiNhanh}
        items={[texts.all, ...units.map(({ title }) => title)]}
        value={unit}
        idOf={name => name}
        textOf={name => name}
        onChange={setUnit}
      />
      <PeopleTable report={report} units={shown} columns={columns} />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { ...AppTexts.alarm, padding: scaleSize(4), textAlign: 'center' },
});
