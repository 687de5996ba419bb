/*
 * Shows an import note through ImportNote, based on the route parameters of ImportRemmantDetail.
 * The same parameters go on to ImportRemmantCreate when rolls are to be taken in.
 */
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import type { Removal } from '../../documents/RollDocument';
import { ImportNote } from '../../imports/ImportNote';
import { canSmartInventory, NO_RIGHT } from '../../permissions';
import type { TheKhoCuonItem } from '../../types';
import { deleteTheKhoCuonNhapLai, getImportInventoryDetail } from '../actions';
import { ImportRemnantSlice } from '../slice';

export default function ReturnNote() {
  const params = useParams<'ImportRemmantDetail'>();
  const { id_PhieuNhapKho } = params;
  // The right is passed as a function, so it is evaluated when that is called and not when this
  // object is built.
  const removal: Removal<TheKhoCuonItem> = {
    allowed: canSmartInventory,
    refusal: ['Lỗi', NO_RIGHT],
    question: ['Cảnh báo', 'Bạn muốn xóa cây vải?', 'Xóa', 'Hủy bỏ'],
    // Spreading the roll first makes the note ID from the route win over a field of that name.
    send: (roll, onSuccess) => deleteTheKhoCuonNhapLai({ ...roll, id_PhieuNhapKho }, onSuccess),
  };
  return (
    <ImportNote
      slice={ImportRemnantSlice}
      params={params}
      held={useAppSelector(state => state.ImportRemnantReducer)}
      load={getImportInventoryDetail}
      removal={removal}
      onTakeIn={() => navigate('ImportRemmantCreate', params)}
    />
  );
}
