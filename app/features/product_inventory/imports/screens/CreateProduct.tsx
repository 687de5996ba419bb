import { useState } from 'react';

import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useParams } from '@/navigation/useParams';

import { BranchField, noBranch } from '../../branch';
import { texts } from '../../texts';
import type { ViTri } from '../../types';
import { getDataCreateProduct } from '../actions';
import { CreateForm } from '../CreateForm';
import { ListProductSlice } from '../slice';
import type { CreateData, MaHangItem, POItem } from '../types';

interface Choice {
  item?: MaHangItem;
  po?: POItem;
  location?: ViTri;
}

/** Finished goods of a PO come into the warehouse. */
export default function CreateProduct() {
  const params = useParams<'CreateProduct'>();
  const [branch, setBranch] = useState(params?.chiNhanh ?? noBranch);
  const [{ item, po, location }, setChoice] = useState<Choice>({});
  const { reply, reload, change } = useReply<CreateData>(
    answer =>
      getDataCreateProduct(
        {
          maCN: branch.maCN,
          maHang: item?.maHang,
          id_KeHoachXuatHang: item?.id_KeHoachXuatHang,
          id_thongTinPO: po?.id,
        },
        answer,
      ),
    { reloads: false },
  );
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.importInventory}>
      <CreateForm
        data={reply}
        maCN={branch.maCN}
        po={po}
        id_ViTriKho={location?.id}
        onSent={() => {
          // What was typed is stored: it goes at once, also where the plan can't be read again.
          change(held => ({ ...held, listMauCo: [...held.listMauCo], listCarton: [...held.listCarton] }));
          reload();
        }}
      >
        <BranchField
          branches={reply?.listChiNhanh}
          value={branch}
          onChange={chosen => {
            setBranch(chosen);
            setChoice(({ location: _, ...held }) => held);
          }}
        />
        <ChoiceField
          label="Mã hàng"
          items={reply?.listMaHang}
          value={item}
          idOf={({ maHang }) => maHang}
          textOf={({ maHang }) => maHang}
          onChange={chosen => setChoice(held => ({ location: held.location, item: chosen }))}
        />
        <ChoiceField
          label="PO"
          items={reply?.listPO}
          value={po}
          idOf={({ id }) => id}
          textOf={({ po_No }) => po_No}
          onChange={chosen => setChoice(held => ({ ...held, po: chosen }))}
        />
        <ChoiceField
          label={texts.location}
          items={reply?.listViTri}
          value={location}
          idOf={({ id }) => id}
          textOf={({ maViTri }) => maViTri}
          onChange={chosen => setChoice(held => ({ ...held, location: chosen }))}
        />
      </CreateForm>
    </FeatureScreen>
  );
}
