/*
 * Lets the user pick a branch, an item, the PO that gives and the PO that receives, and shows the
 * transfer form for them. Each pick changes the parameters of a single read, whose reply supplies
 * the options of all four fields. The form gets that same read, along with both POs and the search
 * text. The picks live in this screen's own state, not in the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useReply } from '@/components/hooks/useReply';
import { useSearch } from '@/components/hooks/useSearch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';

import { useBranch } from '../../branch';
import { MaHangField } from '../../MaHangField';
import type { MaHangItem } from '../../types';
import { getDataCreateConvertProduct } from '../requests';
import { TransferForm } from '../TransferForm';
import type { ThongTinPOChuyenItem, ThongTinPOItem } from '../types';

/**
 * Held as one state because the POs depend on the item: a new item replaces the whole object and
 * so drops both POs, while a new PO keeps the other picks.
 */
interface Choice {
  item?: MaHangItem;
  from?: ThongTinPOItem;
  to?: ThongTinPOChuyenItem;
}

/** Finished goods leave one PO for another. */
export default function ConvertProduct() {
  const { goBack } = useNavigation();
  const { search, props } = useSearch('submit');
  const [branch, setBranch, branchRead] = useBranch();
  const [{ item, from, to }, setChoice] = useState<Choice>({});
  // No action is built until `branchRead` is truthy. Parts not picked yet come out undefined: with
  // only an item chosen, the filter has `maCN`, `maHang` and `id_KeHoachXuatHang`, and the three
  // PO fields are undefined. The receiving PO fills two of them at once.
  const read = useReply(
    branchRead
      ? getDataCreateConvertProduct({
          maCN: branch.maCN,
          maHang: item?.maHang,
          id_KeHoachXuatHang: item?.id_KeHoachXuatHang,
          id_ThongTinPO: from?.id,
          id_ThongTinPO_Nhap: to?.id_ThongTinPO,
          id_ListXuat: to?.id_ListXuat,
        })
      : undefined,
    { reloads: false },
  );
  const { reply } = read;
  return (
    <FeatureScreen
      header={<SearchHeader title="Xuất chuyển PO" goBack={goBack} {...props} placeHolder="Tìm kiếm .." />}
    >
      <TransferForm read={read} maChiNhanh={branch.maCN} {...{ from, to, search }}>
        <BranchField items={reply?.listChiNhanh} read={read} value={branch} onChange={setBranch} />
        <MaHangField
          items={reply?.listMaHang}
          read={read}
          value={item}
          onChange={chosen => setChoice({ item: chosen })}
        />
        <ChoiceField
          label="PO Xuất"
          items={reply?.listThongTinPO}
          read={read}
          value={from}
          idOf={({ id }) => id}
          textOf={({ po_No }) => po_No}
          onChange={chosen => setChoice(held => ({ ...held, from: chosen }))}
        />
        <ChoiceField
          label="PO Nhập"
          items={reply?.listThongTinPO_Chuyen}
          read={read}
          value={to}
          idOf={({ id_ThongTinPO }) => id_ThongTinPO}
          textOf={({ po_No }) => po_No}
          onChange={chosen => setChoice(held => ({ ...held, to: chosen }))}
        />
      </TransferForm>
    </FeatureScreen>
  );
}
