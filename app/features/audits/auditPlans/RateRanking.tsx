import { StyleSheet, Text } from 'react-native';

import { type Column, DataTable } from '@/components/tables/DataTable';
import { AppColors, AppMetrics, AppTexts } from '@/theme';

import { ranked, rateText } from './rates';
import { type RatesProps, RatesScreen } from './RatesScreen';

const columns: Column<ReturnType<typeof ranked>[number]>[] = [
  { title: 'XẾP HẠNG', width: 22, align: 'center', text: ({ place }) => place },
  { title: 'TÊN CHI NHÁNH', width: 53, text: ({ tenDonVi }) => tenDonVi },
  { title: 'ĐIỂM TH', width: 25, align: 'right', text: ({ total }) => rateText(total) },
];

/** The branches, the best first. */
export const RateRanking = (range: RatesProps) => (
  <RatesScreen {...range}>
    {(of, { lines }) => (
      <>
        {of.data?.ds_diem.length === 0 && (
          <Text style={styles.none}>Chưa có đánh giá nào trong thời gian này</Text>
        )}
        <DataTable
          columns={columns}
          rows={ranked(lines)}
          idOf={({ donViID }) => donViID}
          headColor={AppColors.section}
          headTextColor={AppColors.black}
          textSize={14}
          dataSource={of}
          onRefresh={of.reload}
        />
      </>
    )}
  </RatesScreen>
);

const styles = StyleSheet.create({ none: { ...AppTexts.note, padding: AppMetrics.padding } });
