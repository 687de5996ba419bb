import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { ExportBills } from '../ExportBills';
import { getListExportInternalTransferBill } from '../requests';
import { InternalSlice } from '../slices';

export default function XuatNoiBo() {
  return (
    <ExportBills
      slice={InternalSlice}
      title="Xuất chuyển nội bộ"
      held={useAppSelector(state => state.XuatNoiBo_Reducer)}
      ask={getListExportInternalTransferBill}
      onOpen={bill => navigate('XuatNoiBo_Detail', bill)}
    />
  );
}
