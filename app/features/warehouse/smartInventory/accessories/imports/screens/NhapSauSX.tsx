import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { ImportBills } from '../ImportBills';
import { getListImportInventoryBill } from '../requests';
import { ReturnsSlice } from '../slices';
import { RETURNS } from '../texts';

export default function NhapSauSX() {
  return (
    <ImportBills
      slice={ReturnsSlice}
      title={RETURNS}
      held={useAppSelector(state => state.NhapSauSX_Reducer)}
      ask={getListImportInventoryBill}
      onOpen={bill => navigate('NhapSauSX_Detail', bill)}
    />
  );
}
