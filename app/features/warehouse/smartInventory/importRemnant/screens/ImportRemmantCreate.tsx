/*
 * Lets the user pick an issued roll to take back on one import note. The note is fetched on its
 * own for its material lines, which fill the choice field, while the rolls come page by page into
 * the store through ImportRemnantSlice. The chosen material and the search text both go into the
 * list's query, and pressing a roll leads to ImportItemDetail.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { useAppSelector } from '@/store/hooks';
import { AppTexts } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { PhieuNhapChiTietItem } from '../../imports/types';
import { canSmartInventory, NO_RIGHT } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import { texts } from '../../texts';
import { idOfRoll } from '../../types';
import { getDataCreateImportRemmant, getImportInventoryDetail } from '../requests';
import { ImportRemnantSlice } from '../slice';
import type { ReturnableRoll } from '../types';

/**
 * Empty parts are dropped before joining, so a line without tenMau_VatTu gives two lines of text
 * and no blank third one.
 */
const nameOf = ({ maHang, tenChungLoaiVatTu, tenMau_VatTu }: PhieuNhapChiTietItem) =>
  [maHang, tenChungLoaiVatTu, tenMau_VatTu].filter(Boolean).join('\n');

/** Rolls that production can return on a note. */
export default function ImportRemmantCreate() {
  const params = useParams<'ImportRemmantCreate'>();
  const { listLenhCap_TheKhoCuon } = useAppSelector(state => state.ImportRemnantReducer);
  // Only the material lines of the reply are used here. The chosen material isn't passed, so the
  // options stay the same whatever is picked.
  const note = useFetch(getImportInventoryDetail({ ...params, id_NPL: 0 }), { reloads: false });
  // Undefined until a material is picked and again after clearing; the query then sends id_NPL 0.
  const [material, setMaterial] = useState<PhieuNhapChiTietItem>();
  const { search, props } = useSearch('type');

  // The right is checked on the press, so the list can still be read without it. The route
  // parameters are spread last, so their values win over fields of the same name in the roll.
  const open = (roll: ReturnableRoll) => {
    if (canSmartInventory()) navigate('ImportItemDetail', { ...roll, ...params });
    else void dialogs.tell('Lỗi', NO_RIGHT, 'warning');
  };
  return (
    <PagedListScreen
      slice={ImportRemnantSlice}
      title={texts.createImport}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={
        <ChoiceField
          label="Tên NPL"
          title="Danh sách nguyên liệu nhập lại"
          placeholder="Chọn nguyên liệu"
          items={note.data?.listPhieuNhap_ChiTiet}
          read={note}
          value={material}
          idOf={line => line.id_NPL}
          textOf={nameOf}
          onChange={setMaterial}
          onClear={() => setMaterial(undefined)}
        />
      }
      query={{ ...params, id_NPL: material?.id_NPL ?? 0, search }}
      held={listLenhCap_TheKhoCuon}
      ask={getDataCreateImportRemmant}
      reloads={false}
      idOf={idOfRoll}
      renderItem={({ item }) => (
        <TheKhoCuonRow
          {...item}
          soLuong_Ton={item.soLuong_Xuat}
          onPress={() => open(item)}
          renderBottomRight={() => (
            <Text style={AppTexts.aside}>{formatDate(item.ngayLap, 'DD/MM/YYYY')}</Text>
          )}
        />
      )}
    />
  );
}
