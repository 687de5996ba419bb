import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { getQCMRMauCo } from './requests';
import type { ColourSizeCounts, ColourSizeQuery } from './types';

type Counted = ColourSizeCounts['results'][number];

const columns: Column<Counted>[] = [
  { title: 'MÀU / CỠ', width: 56, text: ({ tenMau, tenCo }) => phrase`${tenMau} / ${tenCo}` },
  { title: 'K.ĐẠT', width: 22, align: 'center', text: ({ khongDat }) => khongDat },
  { title: 'ĐẠT', width: 22, align: 'center', text: ({ dat }) => dat },
];

/** How the garments of an item were measured, and by which lines. */
export function ColoursAndSizes({ asked }: { asked: ColourSizeQuery }) {
  const counts = useFetch(getQCMRMauCo(asked));
  const linesOf = ({ tenMau, tenCo }: Counted) =>
    counts.data?.daKiem
      .filter(line => line.tenMau === tenMau && line.tenCo === tenCo)
      .map(({ tenBoPhan, daKiem }) => phrase`Tổ ${tenBoPhan} (${daKiem})`)
      .join(', ');
  return (
    <View style={styles.below}>
      <DataTable
        columns={columns}
        rows={counts.data?.results}
        idOf={({ tenMau, tenCo }) => `${tenMau} ${tenCo}`}
        headColor={AppColors.lightBlue1}
        headTextColor={AppColors.primary}
        textSize={14}
        dataSource={counts}
        renderBelow={row => <Text style={styles.lines}>{linesOf(row)}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  below: { borderBottomColor: AppColors.secondary2, borderBottomWidth: 2, paddingLeft: scaleSize(8) },
  lines: { ...AppTexts.note, padding: scaleSize(6) },
});
