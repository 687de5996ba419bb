import { StyleSheet, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { AppColors, scaleSize } from '@/theme';

import { Mark } from '../Mark';
import { inchText } from './inches';
import { loadQCMEDetail } from './requests';
import { isOutOfTolerance } from './tolerance';
import type { CheckedPoint } from './types';

const sizeText = ({ donViTinh }: CheckedPoint, size: number) =>
  donViTinh === 'inch' ? inchText(size) : String(size);

const columns: Column<CheckedPoint>[] = [
  { title: 'VỊ TRÍ', width: 27, text: ({ diemDo }) => diemDo },
  {
    title: 'DUNG SAI',
    width: 16,
    align: 'center',
    text: point => `${sizeText(point, point.saiSoTren)}\n${sizeText(point, point.saiSoDuoi)}`,
  },
  { title: 'KC.CHUẨN', width: 23, align: 'center', text: point => sizeText(point, point.kichCoChuan) },
  { title: 'KC.THỰC TẾ', width: 22, align: 'center', text: point => sizeText(point, point.kichCoThucTe) },
  {
    title: 'ĐẠT',
    width: 12,
    align: 'center',
    text: () => 'Không đạt',
    element: () => <Mark icon="close" color={AppColors.red} label="Không đạt" />,
  },
];

const isOut = ({ kichCoChuan, ...point }: CheckedPoint) =>
  isOutOfTolerance({ kichCo: kichCoChuan, ...point });

/** The points at which a measured garment is too large or too small. */
export function OutOfTolerance({ idKiem }: { idKiem: number }) {
  const points = useFetch(loadQCMEDetail(idKiem));
  return (
    <View style={styles.below}>
      <DataTable
        columns={columns}
        rows={points.data?.filter(isOut)}
        idOf={({ diemDo }) => diemDo}
        headColor={AppColors.lightBlue1}
        headTextColor={AppColors.primary}
        textSize={11}
        dataSource={points}
        emptyText="Các điểm đo đều trong dung sai"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  below: { borderBottomColor: AppColors.secondary2, borderBottomWidth: 2, paddingLeft: scaleSize(8) },
});
