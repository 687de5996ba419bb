import { StyleSheet, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useReply } from '@/components/hooks/useReply';
import { emptySign } from '@/components/lists/parts';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { contentsText } from '../../mauCo';
import { sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { getDataCreateExportProduct, postCreateExportProduct } from '../actions';
import { cartonsRule, isUntouched, piecesRule, shippingRefusal } from '../shipping';
import { ExportProductSlice } from '../slice';
import { CartonsInStock, PiecesInStock, StockHeads } from '../StockLine';
import type { CartonXuatItem, ExportData, MauCoXuatItem } from '../types';

const namePieces = ({ tenMau_SanPham, tenCo_SanPham, ma_ViTriKho }: MauCoXuatItem) =>
  phrase`Số lượng xuất ${tenMau_SanPham} ${tenCo_SanPham}, ${ma_ViTriKho}`;
const nameCartons = ({ mauCo, ma_ViTriKho }: CartonXuatItem) =>
  phrase`Số thùng xuất ${contentsText(mauCo)}, ${ma_ViTriKho}`;

/** Ships goods by a packing list, from wherever they lie. */
export default function CreateExportProduct() {
  const { id_ListXuat, hangTreo, chiNhanh } = useParams<'CreateExportProduct'>();
  const stock = { maCN: chiNhanh.maCN, id_ListXuat };
  const { reply, reload, change } = useReply<ExportData>(
    answer => getDataCreateExportProduct(stock, answer),
    { reloads: false },
  );
  const [pieces, setPieces] = useTypedLines(reply?.listMauCoXuat);
  const [cartons, setCartons] = useTypedLines(reply?.listCartonXuat);
  const shown = hangTreo ? pieces : cartons;

  const ship = () =>
    void sendAsked({
      refusal: shippingRefusal(pieces, cartons),
      title: 'Cập nhật',
      question: 'Bạn muốn cập nhật',
      answers: ['OK', 'Cancel'],
      send: onSuccess =>
        postCreateExportProduct({ ...stock, listCarton: cartons, listMauCo: pieces }, answer => {
          // What was typed has left: it goes at once, also where the stock can't be read again.
          change(held => ({
            listMauCoXuat: [...held.listMauCoXuat],
            listCartonXuat: [...held.listCartonXuat],
          }));
          onSuccess(answer);
        }),
      onRead: reload,
    });
  return (
    <FeatureScreen slice={ExportProductSlice} title={texts.createXuatKho}>
      {reply && (
        <>
          <FormScrollView keyboardShouldPersistTaps="handled">
            <StockHeads hangTreo={hangTreo} />
            {!shown.length && emptySign('Không có hàng trong kho cho packing list này')}
            <View style={styles.lines}>
              {hangTreo ? (
                <QuantityLines
                  lines={pieces}
                  rule={piecesRule}
                  renderLine={PiecesInStock}
                  labelOf={namePieces}
                  onChange={setPieces}
                />
              ) : (
                <QuantityLines
                  lines={cartons}
                  rule={cartonsRule}
                  renderLine={CartonsInStock}
                  labelOf={nameCartons}
                  onChange={setCartons}
                />
              )}
            </View>
          </FormScrollView>
          <ButtonBar buttons={[{ label: 'Cập nhật', disabled: isUntouched(shown), onPress: ship }]} />
        </>
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ lines: { paddingHorizontal: scaleSize(10) } });
