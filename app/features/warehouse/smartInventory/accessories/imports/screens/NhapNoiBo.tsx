import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { ImportBills } from '../ImportBills';
import { getListImportFromBranchBill } from '../requests';
import { ArrivalsSlice } from '../slices';
import { ARRIVALS } from '../texts';

export default function NhapNoiBo() {
  return (
    <ImportBills
      slice={ArrivalsSlice}
      title={ARRIVALS}
      held={useAppSelector(state => state.NhapNoiBo_Reducer)}
      ask={getListImportFromBranchBill}
      onOpen={bill => navigate('NhapNoiBo_Detail', bill)}
    />
  );
}
