import { StyleSheet } from 'react-native';

import { AppSwitch } from '@/components/buttons/AppSwitch';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useParams } from '@/navigation/useParams';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { allMarks, markNames, marksOf } from '../marks';
import { getThongSoMaHangDetail, putThongSoMaHang } from '../requests';
import { ItemParametersSlice } from '../slice';
import { type ItemMarks, marks, type ThongSoMaHangItem } from '../types';

/** In browsers, the thumb of a switch that is on has its own colour prop. */
const thumbInBrowser = { activeThumbColor: AppColors.white };

export default function ThongSoDetail() {
  const { maHang } = useParams<'ThongSoDetail'>();
  const leave = useCloseScreen();
  const { value, change, fillUntouched, submit } = useForm<ItemMarks>(marks, {
    send: (own, _, known) =>
      item && putThongSoMaHang(maHang, own, known, reply => void showServerMessage(reply).then(leave)),
  });
  const detail = useFetch<ThongSoMaHangItem>(answer =>
    getThongSoMaHangDetail({ maHang }, ({ result }) => {
      if (!result) return;
      fillUntouched(marksOf(result));
      answer(result);
    }),
  );
  const item = detail.data;
  return (
    <DocumentScreen
      slice={ItemParametersSlice}
      title="Chi tiết thông số"
      dataSource={detail}
      rows={
        item && [
          { label: 'Tên mã hàng', value: item.maHang },
          { label: 'Mã hàng gốc', value: item.maHang_Goc },
          { label: 'By date', value: item.byDate },
          { label: 'By date', value: formatDate(item.ngayXuatHang, 'DD/MM/YYYY') },
          { label: 'Tên chi nhánh', value: item.tenChiNhanh },
          { label: 'Tên khách hàng', value: item.tenKhachHang },
          { label: 'Kiểu dáng', value: item.tenKieuDangSanPham },
          { label: 'Tổng số lượng', value: formatNumberWithoutDecimal(item.tongSoLuong) },
          { label: 'Người lập', value: item.tenDayDu },
          ...allMarks.map(mark => ({
            label: markNames[mark],
            renderValue: () => (
              <AppSwitch
                value={value[mark]}
                onValueChange={set => change({ [mark]: set })}
                trackColor={{ true: AppColors.deepAccent, false: AppColors.white }}
                thumbColor={AppColors.white}
                {...thumbInBrowser}
                style={styles.switch}
                aria-label={markNames[mark]}
              />
            ),
          })),
        ]
      }
      decisions={[{ label: 'Lưu', fill: AppColors.deepAccent, open: () => submit() }]}
    />
  );
}

const styles = StyleSheet.create({
  // Makes the white track of a switch that is off visible.
  switch: { borderColor: AppColors.lineDivider, borderRadius: 20, borderWidth: 1 },
});
