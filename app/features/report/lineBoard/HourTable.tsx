/*
 * Shows the hourly output of one run: plan, output and percentage on top, then a table fed with
 * the hour marks as rows and the clusters as columns. The rows of the run are picked once and feed
 * both the columns and the totals. The current minute takes part too, because the colours of the
 * cells depend on the time.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { type FetchResult } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { WideTable } from '@/components/tables/WideTable';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { hourColumns, lineTotal, rowsOf } from './board';
import type { Hours } from './requests';

/** What the clusters of a line have made of an item code, hour by hour. */
export function HourTable({ of, run }: { of: FetchResult<Hours>; run: number }) {
  const { data } = of;
  useMinuteTick();
  // A number cut to the minute stays equal between renders within that minute, so the memo holds.
  // A fresh dayjs object would differ on each render and rebuild the columns.
  const minute = dayjs().startOf('minute').valueOf();
  const { columns, total } = useMemo(() => {
    // This runs before the early return below, as hooks must not be skipped, so it has to cope
    // with missing data.
    const rows = data ? rowsOf(data, run) : [];
    return { columns: hourColumns(rows, data?.mocGio.length ?? 0, dayjs(minute)), total: lineTotal(rows) };
  }, [data, run, minute]);
  // Stands alone until there is data, and above the table from then on.
  const sign = <LoadingOrRetry dataSource={of} failed="Chưa tải được mốc giờ" />;
  if (!data) return sign;
  return (
    <>
      {sign}
      <View style={styles.totals}>
        <Text style={AppTexts.strong}>KH: {formatNumber(total.keHoach)}</Text>
        <Text style={AppTexts.strong}>TH: {formatNumber(total.thucHien)}</Text>
        <Text style={AppTexts.strong}>TL: {total.percent}%</Text>
      </View>
      <WideTable
        columns={columns}
        rows={data.mocGio}
        headHeight={92}
        headColor={AppColors.section}
        sumsColor={AppColors.section}
        turned
        textSize={14}
        dataSource={of}
      />
    </>
  );
}

const styles = StyleSheet.create({
  totals: { columnGap: scaleSize(28), flexDirection: 'row', padding: scaleSize(10) },
});
