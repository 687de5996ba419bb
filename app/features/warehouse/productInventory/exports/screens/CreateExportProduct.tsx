import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { QuantityTable } from '@/components/quantities/QuantityTable';
import { type Entered, useTypedLines } from '@/components/quantities/useTypedLines';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { useParams } from '@/navigation/useParams';
import { reloadShown } from '@/store/shown';
import { phrase } from '@/utils/phrase';

import { contentsText } from '../../mauCo';
import { type Asked, asked } from '../../sendAsked';
import { texts } from '../../texts';
import { getDataCreateExportProduct, postCreateExportProduct } from '../requests';
import { cartonsRule, isUntouched, piecesRule, shippingRefusal } from '../shipping';
import { ExportProductSlice } from '../slice';
import { CartonsInStock, PiecesInStock, StockHeads } from '../StockLine';
import type { CartonXuatItem, MauCoXuatItem } from '../types';

const namePieces = ({ tenMau_SanPham, tenCo_SanPham, ma_ViTriKho }: MauCoXuatItem) =>
  phrase`Số lượng xuất ${tenMau_SanPham} ${tenCo_SanPham}, ${ma_ViTriKho}`;
const nameCartons = ({ mauCo, ma_ViTriKho }: CartonXuatItem) =>
  phrase`Số thùng xuất ${contentsText(mauCo)}, ${ma_ViTriKho}`;

interface Shipment {
  pieces: Entered<MauCoXuatItem>;
  cartons: Entered<CartonXuatItem>;
}

/** Ships the goods of a packing list, from all locations that they are on. */
export default function CreateExportProduct() {
  const { id_ListXuat, maListXuat, hangTreo, chiNhanh } = useParams<'CreateExportProduct'>();
  const stock = { maCN: chiNhanh.maCN, id_ListXuat };
  const form = useForm<Shipment>(
    { pieces: {}, cartons: {} },
    {
      send: (): Asked =>
        asked({
          refusal: shippingRefusal(pieces, cartons),
          title: 'Cập nhật',
          question: 'Bạn muốn cập nhật',
          answers: ['OK', 'Cancel'],
          send: onSuccess =>
            postCreateExportProduct({ ...stock, listCarton: cartons, listMauCo: pieces }, answer => {
              form.setSaved({ pieces: {}, cartons: {} });
              onSuccess(codeFirst(answer));
            }),
          // Reloads whichever screen is open, as the user may have gone back to the packing list meanwhile.
          onRead: reloadShown,
        }),
    },
  );
  const read = useFetch(getDataCreateExportProduct(stock), { reloads: false });
  const { data } = read;
  const [pieces, setPieces] = useTypedLines(form, 'pieces', data?.listMauCoXuat, {
    keyOf: line => [namePieces(line)],
  });
  const [cartons, setCartons] = useTypedLines(form, 'cartons', data?.listCartonXuat, {
    keyOf: line => [line.id_Carton, line.ma_ViTriKho],
  });
  const shown = hangTreo ? pieces : cartons;
  return (
    <FeatureScreen slice={ExportProductSlice} title={texts.createXuatKho} about={maListXuat}>
      {maListXuat && <InfoRow name={maListXuat} />}
      <FetchedForm dataSource={read}>
        {data && (
          <>
            {hangTreo ? (
              <QuantityTable
                heads={<StockHeads hangTreo={hangTreo} />}
                lines={pieces}
                rule={piecesRule}
                renderLine={PiecesInStock}
                labelOf={namePieces}
                onChange={setPieces}
              />
            ) : (
              <QuantityTable
                heads={<StockHeads hangTreo={hangTreo} />}
                lines={cartons}
                rule={cartonsRule}
                renderLine={CartonsInStock}
                labelOf={nameCartons}
                onChange={setCartons}
              />
            )}
            {!shown.length && <EmptyState text="Không có hàng trong kho cho packing list này" />}
          </>
        )}
      </FetchedForm>
      {data && (
        <ButtonBar
          buttons={[
            {
              label: 'Cập nhật',
              disabled: form.sending || isUntouched(shown),
              onPress: () => form.submit(),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
