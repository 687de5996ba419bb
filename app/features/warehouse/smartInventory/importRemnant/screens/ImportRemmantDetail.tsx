/*
 * Shows one import note through ImportNote, giving it the request that loads the note and the
 * terms for removing a roll. Taking in rolls leads on to ImportRemmantCreate with the note that
 * ImportNote hands over.
 */
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import type { Removal } from '../../documents/RollDocument';
import { ImportNote } from '../../imports/ImportNote';
import type { ArrivedRoll } from '../../imports/types';
import { canSmartInventory, NO_RIGHT } from '../../permissions';
import { deleteTheKhoCuonNhapLai, getImportInventoryDetail } from '../requests';
import { ImportRemnantSlice } from '../slice';

export default function ImportRemmantDetail() {
  const params = useParams<'ImportRemmantDetail'>();
  const { id_PhieuNhapKho } = params;
  const removal: Removal<ArrivedRoll> = {
    allowed: canSmartInventory,
    refusal: ['Lỗi', NO_RIGHT],
    question: ['Cảnh báo', 'Bạn muốn xóa cây vải?', 'Xóa', 'Hủy bỏ'],
    // The note's ID is written after the roll's fields, so the one from the route is sent.
    send: (roll, onSuccess) => deleteTheKhoCuonNhapLai({ ...roll, id_PhieuNhapKho }, onSuccess),
  };
  return (
    <ImportNote
      slice={ImportRemnantSlice}
      params={params}
      load={getImportInventoryDetail}
      removal={removal}
      onTakeIn={open => navigate('ImportRemmantCreate', open)}
    />
  );
}
