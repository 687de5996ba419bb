/*
 * Binds `ExportBills` to the state, slice and request of the bills that move accessories to
 * another item. The ids it gets from an opened bill are passed on as the params of
 * `XuatChuyenMa_Detail`.
 */
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { ExportBills } from '../ExportBills';
import { getListExportConvertBill } from '../requests';
import { AccessoryConvertSlice } from '../slices';

export default function XuatChuyenMa() {
  return (
    <ExportBills
      slice={AccessoryConvertSlice}
      title="Xuất chuyển mã hàng"
      held={useAppSelector(state => state.XuatChuyenMa_Reducer)}
      ask={getListExportConvertBill}
      onOpen={bill => navigate('XuatChuyenMa_Detail', bill)}
    />
  );
}
