import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useMinute } from '@/components/hooks/useMinute';
import { type Reply } from '@/components/hooks/useReply';
import { ReadSign } from '@/components/lists/ReadSign';
import { WideTable } from '@/components/tables/WideTable';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { hourColumns, lineTotal, rowsOf } from './board';
import type { Hours } from './requests';

/** What the clusters of a line have made of an item code, hour by hour. */
export function HourTable({ of, run }: { of: Reply<Hours>; run: number }) {
  const { reply } = of;
  useMinute();
  const minute = dayjs().startOf('minute').valueOf();
  const { columns, total } = useMemo(() => {
    const rows = reply ? rowsOf(reply, run) : [];
    return { columns: hourColumns(rows, reply?.mocGio.length ?? 0, dayjs(minute)), total: lineTotal(rows) };
  }, [reply, run, minute]);
  const sign = <ReadSign of={of} failed="Chưa tải được mốc giờ" />;
  if (!reply) return sign;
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
        rows={reply.mocGio}
        headHeight={92}
        headColor={AppColors.section}
        sumsColor={AppColors.section}
        turned
        textSize={14}
        of={of}
      />
    </>
  );
}

const styles = StyleSheet.create({
  totals: { columnGap: scaleSize(28), flexDirection: 'row', padding: scaleSize(10) },
});
