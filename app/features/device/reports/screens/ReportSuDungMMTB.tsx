/*
 * Tabulates per branch how many machines of the chosen kind there are, and how many are used and
 * unused. Choosing a kind changes the request, whose answer carries both the rows and the kinds to
 * choose from. Each entry of figures turns a pair of counts into text, and the same function
 * serves a branch's row and the totals.
 */
import { useMemo, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { NAME_HEIGHT, namesOf } from '@/components/reports/WideReport';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import { formatNumber, formatNumberWithoutDecimal, type Numeric, percentOf, sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import { texts } from '../../../report/texts';
import { useLast } from '../filters';
import { getListBaoCaoSuDungMMTB } from '../requests';
import type { AssetKind, MachineUse } from '../types';
import { WideReport } from '../WideReport';

/**
 * Id 0 goes into the request like the id of a loaded kind. This entry is the initial choice, and
 * comes before the loaded kinds in the field.
 */
const all: AssetKind = { id_LoaiTaiSan: 0, ten_LoaiTaiSan: 'Tất cả' };

type Counts = Pick<MachineUse, 'soLuong' | 'soLuong_SuDung'>;

/**
 * A missing count gives undefined, not 0, so that unknown stays distinct from none: 40 and 30 give
 * 10, but 40 and undefined give undefined.
 */
const unusedOf = ({ soLuong, soLuong_SuDung }: Counts) =>
  soLuong === undefined || soLuong_SuDung === undefined ? undefined : soLuong - soLuong_SuDung;

const figures: [title: string, group: string | undefined, text: (counts: Counts) => string][] = [
  ['Tổng số', undefined, ({ soLuong }) => formatNumberWithoutDecimal(soLuong, '')],
  ['Máy', 'Đang sử dụng', ({ soLuong_SuDung }) => formatNumberWithoutDecimal(soLuong_SuDung, '')],
  ['Tỷ lệ', 'Đang sử dụng', ({ soLuong, soLuong_SuDung }) => shareOf(soLuong_SuDung, soLuong)],
  ['Máy', 'Chưa sử dụng', counts => formatNumberWithoutDecimal(unusedOf(counts), '')],
  ['Tỷ lệ', 'Chưa sử dụng', counts => shareOf(unusedOf(counts), counts.soLuong)],
];

/**
 * Rounds to one decimal before adding the sign. An undefined percentage gives an empty text, so
 * that no % sign stands alone.
 */
function shareOf(part: Numeric, whole: Numeric) {
  const share = percentOf(part, whole);
  return share === undefined ? '' : `${formatNumber(toDecimals(share, 1))}%`;
}

/** How many machines of a kind each branch uses. */
export default function ReportSuDungMMTB() {
  const [kind, setKind] = useState(all);
  const report = useFetch(getListBaoCaoSuDungMMTB(kind.id_LoaiTaiSan));
  const kinds = useLast(report.data?.listLoaiTaiSan);
  const rows = report.data?.result;
  const columns = useMemo((): WideColumn<MachineUse>[] => {
    // Falsy while rows are missing or empty, and then the columns have no totals. A total share is
    // computed from the sums: branches using 10 of 10 and 0 of 30 machines give the share of 10 in
    // 40, not the mean of their two shares.
    const sums = rows?.length && {
      soLuong: sumOf(rows, ({ soLuong }) => soLuong),
      soLuong_SuDung: sumOf(rows, ({ soLuong_SuDung }) => soLuong_SuDung),
    };
    return [
      namesOf('Chi nhánh', 25, ({ tenChiNhanh }) => tenChiNhanh, sums ? 'Tổng' : undefined),
      ...figures.map(([title, group, text]): WideColumn<MachineUse> => ({
        title,
        group,
        text,
        width: 15,
        align: 'right',
        total: sums ? text(sums) : undefined,
      })),
    ];
  }, [rows]);
  return (
    <WideReport
      headColor={AppColors.orangeMVA}
      rowHeight={NAME_HEIGHT}
      title={texts.suDungMMTB}
      report={report}
      columns={columns}
      rows={rows}
    >
      <ChoiceField
        required
        label="Loại tài sản"
        items={kinds && [all, ...kinds]}
        read={report}
        value={kind}
        idOf={({ id_LoaiTaiSan }) => id_LoaiTaiSan}
        textOf={({ ten_LoaiTaiSan }) => ten_LoaiTaiSan}
        onChange={setKind}
      />
    </WideReport>
  );
}
