/*
 * Shows the lines of one packing list, as pieces or as cartons according to `hangTreo`, and leads
 * on to the screen where the exported quantities are entered. `DocumentScreen` gets the load
 * action and the record, which is the slice state itself once that holds the right list.
 */
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useRecord } from '@/components/documents/useRecord';
import { emptySign } from '@/components/lists/parts';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { canApprovalProduct } from '../../permissions';
import { texts } from '../../texts';
import { getPackingListXuatDetail } from '../actions';
import { PackingCartons, PackingPieces } from '../PackingLines';
import { ExportProductSlice } from '../slice';

/** A packing list, PO by PO, and the way to ship what it asks for. */
export default function PackingListXuatDetail() {
  const params = useParams<'PackingListXuatDetail'>();
  const { id_ListXuat, chiNhanh, hangTreo } = params;
  const held = useAppSelector(state => state.ExportProductReducer);
  // The lines lie beside `id_ListXuat` in the state, so a match on that id means they are the
  // lines of this list and not of one opened earlier.
  const list = useRecord(held, id_ListXuat, ({ id_ListXuat: id }) => id);
  const { listMauCo, listCarton } = held;
  // Just the kind on show decides whether the empty sign appears.
  const lines = hangTreo ? listMauCo : listCarton;
  return (
    <DocumentScreen
      slice={ExportProductSlice}
      title={texts.packingListDetail}
      record={list}
      load={getPackingListXuatDetail({ id: id_ListXuat, maCN: chiNhanh.maCN })}
      reloads
      heading={
        !lines.length ? (
          (emptySign(Strings.common.emptyList) ?? undefined)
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
          // Looks at both kinds, unlike the empty sign: a line in either list is enough to enable
          // the button.
          disabled: () => !listMauCo.length && !listCarton.length,
          // The params are handed on unchanged, so the next screen gets the same list, branch and
          // kind of goods.
          open: () => navigate('CreateExportProduct', params),
        },
      ]}
    />
  );
}
