/*
 * Shows a carton with its items, in one of two modes. Normally a press opens an item, a button on
 * its row leads to splitting it, and the button at the bottom sticks or changes the label of the
 * carton. In select mode a press ticks the item, and the bottom button opens a scanner for the
 * target carton, whose code goes through `move`. That scanner is separate from the one of
 * `useLabel`, which serves the carton's own label.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { type ServerMessage, tellChanged } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';

import { CartonHead, nameOf } from '../../cartons/CartonHead';
import { readCode, showWrongCode } from '../../codes';
import { ItemRow, leftOf } from '../../items/ItemRow';
import { ofCarton, useLabel } from '../../items/useLabel';
import { ifAllowed } from '../../permissions';
import { getCartonDiagramDetail } from '../../requests';
import type { AttachmentItem } from '../../types';
import { postUpdateCartonForAttachment } from '../requests';

const idOf = ({ id_ItemDetail }: AttachmentItem) => id_ItemDetail;

/** Carton in stock, whose items can be split, and moved to other cartons. */
export default function TrucQuan_CartonDetail() {
  const { id_Carton } = useParams<'TrucQuan_CartonDetail'>();
  const carton = useFetch(getCartonDiagramDetail(id_Carton));
  const { cartonDetail, listItemDetail } = carton.data ?? {};
  const { on, isChosen, toggle, untick, entries, chosen } = useSelectMode(listItemDetail, idOf);
  const [moving, setMoving] = useState(false);
  const { stick, scanner } = useLabel();

  // The order of the checks matters: this carton's own label would also pass as one of kind
  // `carton`, so it has to be caught before the kind is looked at.
  const move = (qrcode: string) => {
    // The scanner stays open, as this carton's label may still be in front of the camera.
    if (qrcode === cartonDetail?.qrCode)
      return AppGlobals.showToast({ type: 'info', text1: 'Đây là thùng đang mở, hãy quét thùng khác' });
    // Closes for a label of the wrong kind as well, so another try takes a new press on the
    // button. The ticks are not touched in that case.
    setMoving(false);
    if (readCode(qrcode)?.kind !== 'carton') return void showWrongCode();
    // `chosen` is the selection from the moment of the scan, so exactly the items that were sent
    // are unticked, even if others were ticked while waiting for the reply.
    const onSuccess = (reply: ServerMessage) => {
      untick(chosen);
      tellChanged(reply);
    };
    // The label is sent as it was scanned; `readCode` only served to tell its kind.
    dispatch(postUpdateCartonForAttachment({ qrcode, id_ItemDetail: chosen.map(idOf) }, onSuccess));
  };
  // The quantity left goes along to the split form, so that it has a limit before it has fetched
  // the item itself. In select mode the split button is left out, and a press anywhere on the row
  // ticks it.
  const renderItem = useCallback(
    ({ item }: { item: AttachmentItem }) => (
      <ItemRow
        item={item}
        isSelected={on ? isChosen(item) : undefined}
        onPress={() => (on ? toggle(item) : navigate('KhoPL_ItemDetail', { id_ItemDetail: idOf(item) }))}
        renderRight={
          on
            ? undefined
            : () => (
                <AppButton
                  label="Tách"
                  role="do"
                  onPress={() =>
                    navigate('KhoPL_TachPhuLieu', { id_ItemDetail: idOf(item), soLuong: leftOf(item) })
                  }
                  style={styles.split}
                  textStyle={styles.splitText}
                />
              )
        }
      />
    ),
    [on, isChosen, toggle],
  );
  return (
    <DocumentScreen
      title="Chi tiết carton"
      about={cartonDetail && nameOf(cartonDetail)}
      right={<HeaderMenu entries={ifAllowed(entries)} />}
      dataSource={carton}
      heading={
        cartonDetail && (
          <>
            <CartonHead carton={cartonDetail} />
            <InfoRow name="Danh sách phụ liệu" />
          </>
        )
      }
      lines={listItemDetail}
      emptyText="Chưa có phụ liệu"
      renderLine={renderItem}
      separator={Divider}
      decisions={[
        on
          ? {
              label: `Chuyển sang thùng khác (${chosen.length})`,
              disabled: () => !chosen.length,
              open: () => setMoving(true),
            }
          : {
              label: cartonDetail?.qrCode ? 'Đổi QRCode' : 'Dán QRCode',
              // Does nothing until the carton has been fetched, as `ofCarton` needs its data.
              open: () => cartonDetail && stick(ofCarton(cartonDetail)),
            },
      ]}
    >
      {scanner}
      <QRScanModal
        visible={moving}
        onRequestClose={() => setMoving(false)}
        onSuccess={({ data }) => move(data)}
      />
    </DocumentScreen>
  );
}

const styles = StyleSheet.create({
  split: { minWidth: scaleSize(64) },
  splitText: AppTexts.onColour,
});
