/*
 * Shows a receipt with its rolls and is the starting point for adding, changing and removing them.
 * Adding and changing both go through `enter`, which opens the same form with different
 * parameters. A card's button first stores its roll in `chosen` and then opens the shared sheet,
 * whose entries act on that roll. Whether rolls can still be added is decided by `takesRolls`: a
 * `trangThai` of 3 shows the button, 4 or an undefined one hides it.
 */
import { useState } from 'react';

import { IconButton } from '@/components/buttons/IconButton';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { askToRemove } from '../removal';
import { getDetailPhieuNhapKho, removeImport } from '../requests';
import { RollCard } from '../RollCard';
import { RollsHeading } from '../RollsHeading';
import { lastOf, nameOf, takesRolls, timeOf } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { CottonReceipt, CottonRoll } from '../types';

const NONE = 'Trống';

/**
 * The confirmation rows and the number of the export bill can still be empty, so they fall back to
 * `NONE`; `||` covers empty texts as well as missing values.
 */
const rowsOf = (receipt: CottonReceipt) => [
  { label: 'Phiếu nhập kho', value: receipt.soPhieuNhapTP },
  { label: 'Loại nhập kho', value: receipt.tenLoaiNhapKho },
  { label: 'Ngày nhập', value: formatDate(receipt.ngayNhap, 'DD/MM/YYYY') },
  { label: 'Tên loại vật tư', value: receipt.ten_LoaiVatTu },
  { label: 'Ngày lập', value: timeOf(receipt.ngayLap) },
  { label: 'Người lập', value: receipt.nguoiLap },
  { label: 'Ngày KTT xác nhận', value: timeOf(receipt.ngayXacNhan) || NONE },
  { label: 'Kế toán trưởng xác nhận', value: receipt.nguoiXacNhan || NONE },
  { label: 'Ngày thủ kho xác nhận', value: timeOf(receipt.ngayThuKhoXacNhan) || NONE },
  { label: 'Thủ kho xác nhận', value: receipt.thuKho_XacNhan || NONE },
  { label: 'Số phiếu xuất', value: receipt.soPhieuXuat || NONE },
];

/** A receipt, and the rolls that are entered for it one by one. */
export default function CottonDetailItem() {
  const { id_NhapKho_ThanhPham } = useParams<'CottonDetailItem'>();
  const of = useFetch(getDetailPhieuNhapKho(id_NhapKho_ThanhPham));
  // Until the answer is there, the lists are empty and `detail` is undefined, so the count is 0
  // and no rows are built.
  const { detail, rolls = [], items = [] } = of.data ?? {};
  const [chosen, setChosen] = useState<CottonRoll>();
  // Kept apart from `chosen`, so that closing the sheet doesn't take away its title or the roll
  // its entries work on.
  const [choosing, setChoosing] = useState(false);
  // Without a roll the form starts empty and gets the roll entered last as a template: of the IDs
  // 7, 12 and 9 `lastOf` picks 12. With a roll there is no template, as its own values fill the
  // form.
  const enter = (itemRoll?: CottonRoll) =>
    navigate('CottonAddItem', {
      id_NhapKho_ThanhPham,
      items,
      itemRoll,
      last: itemRoll ? undefined : lastOf(rolls),
    });
  return (
    <DocumentScreen
      slice={CottonDiagramSlice}
      title={Strings.screens.cotton.detailCotton}
      dataSource={of}
      rows={detail && rowsOf(detail)}
      heading={<RollsHeading count={rolls.length} />}
      lines={rolls}
      emptyText=""
      renderLine={({ item: roll }) => (
        <RollCard
          roll={roll}
          action={
            <IconButton
              icon="ellipsis-vertical"
              label={`Chức năng của ${nameOf(roll)}`}
              onPress={() => {
                // One sheet serves all cards, so it has to be told whose button was pressed.
                setChosen(roll);
                setChoosing(true);
              }}
            />
          }
        />
      )}
      decisions={[{ label: 'Thêm cây bông', visible: takesRolls, open: () => enter() }]}
    >
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title={chosen && nameOf(chosen)}
        entries={[
          { icon: 'create-outline', text: 'Cập nhật', onPress: () => enter(chosen) },
          {
            icon: 'trash-outline',
            text: 'Xoá',
            color: AppColors.danger,
            // The request is only made inside the callback, so `askToRemove` decides whether and
            // when it runs. It needs both IDs, the receipt's and the roll's.
            onPress: () =>
              chosen && void askToRemove(done => removeImport(id_NhapKho_ThanhPham, chosen.id, done)),
          },
        ]}
      />
    </DocumentScreen>
  );
}
