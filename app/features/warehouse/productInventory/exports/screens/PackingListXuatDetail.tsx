import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { isChosen } from '@/utils/chosenId';

import { canApprovalProduct } from '../../permissions';
import { texts } from '../../texts';
import { PackingCartons, PackingPieces } from '../PackingLines';
import { getPackingListXuatDetail } from '../requests';
import { ExportProductSlice } from '../slice';

const CHOOSE_BRANCH = 'Hãy quay lại danh sách, chọn chi nhánh rồi mở lại packing list.';

/** Packing list by PO, with a button to ship its goods. */
export default function PackingListXuatDetail() {
  const params = useParams<'PackingListXuatDetail'>();
  const { id_ListXuat, chiNhanh, hangTreo } = params;
  const list = useFetch(getPackingListXuatDetail({ id: id_ListXuat, maCN: chiNhanh.maCN }));
  const { listMauCo = [], listCarton = [] } = list.data ?? {};
  const lines = hangTreo ? listMauCo : listCarton;
  return (
    <DocumentScreen
      slice={ExportProductSlice}
      title={texts.packingListDetail}
      about={params.maListXuat}
      dataSource={list}
      heading={
        !lines.length ? (
          <EmptyState text={Strings.common.emptyList} />
        ) : hangTreo ? (
          <PackingPieces rows={listMauCo} />
        ) : (
          <PackingCartons rows={listCarton} />
        )
      }
      decisions={[
        {
          label: 'Nhập số lượng xuất kho',
          visible: canApprovalProduct,
          disabled: () => !listMauCo.length && !listCarton.length,
          open: () => {
            const { maCN } = chiNhanh;
            if (isChosen(maCN))
              navigate('CreateExportProduct', { ...params, chiNhanh: { ...chiNhanh, maCN } });
            else void dialogs.tell('Chưa chọn chi nhánh', CHOOSE_BRANCH, 'warning');
          },
        },
      ]}
    />
  );
}
