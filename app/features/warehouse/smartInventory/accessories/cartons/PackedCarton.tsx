/*
 * Shows one carton with its items, and lets the user label the carton, label or remove items, and
 * add accessories. It works for different kinds of reply: `contentsOf` and `linesOf` extract the
 * carton, its items and the accessories still to be packed. Labelling goes through `useLabel` and
 * packing through `usePacking`; each hook also returns an element that has to be rendered here.
 * Items that have their own label offer neither labelling nor removal.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { tellChanged } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';

import { ItemRow } from '../items/ItemRow';
import { ofCarton, ofItem, useLabel } from '../items/useLabel';
import { type Packing, usePacking } from '../packing/usePacking';
import { ifMayUpdate } from '../permissions';
import { deleteAttacthmentInCarton } from '../requests';
import type { Accessory, AttachmentItem, CartonItem } from '../types';
import { CartonHead, nameOf } from './CartonHead';

interface Contents {
  carton: CartonItem;
  items: AttachmentItem[];
}

interface Props<R, Line> {
  title: string;
  dataSource: FetchResult<R>;
  /**
   * Called on every render once a reply is there, so it should be cheap and free of side effects.
   */
  contentsOf: (reply: R) => Contents;
  /** Accessories that can still be put into the carton. */
  linesOf: (reply: R) => readonly Line[];
  packing: Packing<Line>;
}

/**
 * Removes an item from its carton after confirmation. A labelled item is refused before the
 * question is asked; the row already hides the button for it, so this check is a second barrier.
 */
async function remove(item: AttachmentItem) {
  if (item.qrcode) return void dialogs.tell('Cảnh báo', 'Đã dán QRCode, không xóa được', 'warning');
  if (!(await dialogs.ask('Xóa', 'Bạn muốn xóa phụ liệu?', ['Xóa', 'Cancel']))) return;
  dispatch(deleteAttacthmentInCarton(item, tellChanged));
}

/** Carton of an inspection or an import: here it is labelled and filled, and each item gets its own label. */
export function PackedCarton<R, Line extends Accessory>({
  title,
  dataSource,
  contentsOf,
  linesOf,
  packing,
}: Props<R, Line>) {
  // Undefined until the first reply, which is why the title, the heading and the decisions below
  // all allow for missing contents.
  const contents = dataSource.data && contentsOf(dataSource.data);
  const { stick, scanner } = useLabel();
  // Packing gets `reload` so that it can have this carton read again, and the current lines, which
  // are undefined before the first reply.
  const { pack, sheet } = usePacking(packing, dataSource.reload, dataSource.data && linesOf(dataSource.data));
  // `stick` is the only dependency because everything else used here is an import, a module
  // function or a style, none of which changes between renders.
  const renderItem = useCallback(
    ({ item }: { item: AttachmentItem }) => (
      <ItemRow
        item={item}
        onPress={() => navigate('KhoPL_ItemDetail', { id_ItemDetail: item.id_ItemDetail })}
        renderRight={
          item.qrcode
            ? undefined
            : () => (
                <>
                  <AppButton
                    label="Dán QRCode"
                    role="do"
                    onPress={() => stick(ofItem(item))}
                    style={styles.label}
                    textStyle={styles.labelText}
                  />
                  <TakeOutButton
                    name={`${item.tenChungLoaiVatTu} ${item.maHang}`}
                    onPress={() => ifMayUpdate(() => void remove(item))}
                  />
                </>
              )
        }
      />
    ),
    [stick],
  );
  return (
    <DocumentScreen
      title={title}
      about={contents && nameOf(contents.carton)}
      dataSource={dataSource}
      heading={
        contents && (
          <>
            <CartonHead carton={contents.carton} />
            <InfoRow
              name="Danh sách phụ liệu"
              description={contents.items.length ? undefined : 'Chưa có phụ liệu'}
            />
          </>
        )
      }
      lines={contents?.items}
      emptyText=""
      renderLine={renderItem}
      separator={Divider}
      decisions={[
        {
          label: contents?.carton.qrCode ? 'Đổi QRCode' : 'Dán QRCode',
          role: 'other',
          // The same call serves a first label and a replacement; only the button's text depends
          // on whether `qrCode` is set.
          open: () => contents && stick(ofCarton(contents.carton)),
        },
        {
          label: 'Thêm phụ liệu',
          // The lines come from the reply that the screen hands over, while the carton comes from
          // the contents of this render. Without the right to update, `pack` isn't reached.
          open: reply => ifMayUpdate(() => contents && pack(contents.carton, linesOf(reply))),
        },
      ]}
    >
      {scanner}
      {sheet}
    </DocumentScreen>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: scaleSize(12) },
  labelText: AppTexts.onColour,
});
