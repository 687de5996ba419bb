import { useState } from 'react';

import type { ServerMessage } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { type AskLines, useQuantitySheet } from '@/components/quantities/useQuantitySheet';
import { InfoRow } from '@/components/rows/InfoRow';
import { ScanCount } from '@/components/scan/GatherScreen';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { AppAction } from '@/store/createReducer';
import { phrase } from '@/utils/phrase';

import { IssuedLine } from '../../documents/RollLine';
import { useAdded } from '../../documents/useAdded';
import { isItemLabel, readCode, showWrongCode } from '../codes';
import { canUpdateKhoPL } from '../permissions';
import { getAttachmentItemDetailWithQRCode, getCartonDetailWithQRCode } from '../requests';
import type { AttachmentItem } from '../types';
import type { Exported } from './ExportedItems';
import { exportRule, onOneLine, sentItem, totalOf } from './rules';
import type { ItemToExport, SentItem } from './types';

interface Props {
  /** Bill on which the accessories are issued; the title bar shows its total. */
  dataSource: Omit<FetchResult<Exported>, 'change'>;
  /** Name of the bill. */
  about: string | undefined;
  /** Returns what is wrong with an item, if anything; it can still be issued. */
  warningOf: (item: AttachmentItem) => string | undefined;
  /** Message for a quantity that is too high. */
  refusal: string;
  /** Requires a quantity for at least one item. */
  needsQuantity?: boolean;
  send: (items: SentItem[], onSuccess: (reply: ServerMessage) => void) => AppAction;
}

const labelOf = ({ item }: ItemToExport) => phrase`Số lượng xuất ${item.tenChungLoaiVatTu} ${item.maHang}`;
const unitOf = ({ item }: ItemToExport) => item.donViTinh;

/** The quantity to issue starts at 0: the one that comes with the item was issued before. */
const toExport = (item: AttachmentItem): ItemToExport => ({ item, soLuong_Xuat: 0 });

/** Issues accessories: scans labels of cartons and items, and asks for the quantity of each item. */
export function ExportScan({ dataSource, about, warningOf, refusal, needsQuantity, send }: Props) {
  const [reading, setReading] = useState(false);
  const added = useAdded(dataSource.reload);
  const { offer, sheet } = useQuantitySheet<ItemToExport>({
    title: 'Nhập số lượng xuất',
    exit: 'Close',
    button: 'Thêm',
    emptyText: 'Thùng này không có phụ liệu',
    rule: exportRule(refusal),
    canSend: (taken, offered) => canUpdateKhoPL() && (needsQuantity ? taken : offered).length > 0,
    send: (taken, onSuccess) => send(taken.map(sentItem), onSuccess),
    onSent: added,
    idOf: ({ item }) => [item.id_ItemDetail, item.tenMau],
    labelOf,
    placeholderOf: unitOf,
    renderLine: ({ item }) => (
      <IssuedLine
        quantity={item.soLuong}
        title={item.tenChungLoaiVatTu}
        texts={[
          item.maHang,
          item.tenQuyCach && `Style: ${onOneLine(item.tenQuyCach)}`,
          item.tenMau && `Color: ${item.tenMau}`,
          item.tenCo && `Size: ${item.tenCo}`,
        ]}
        warning={warningOf(item)}
      />
    ),
  });

  const take = async (qrcode: string, ask: LoadOnDemand) => {
    const isCarton = readCode(qrcode)?.kind === 'carton';
    if (!isCarton && !isItemLabel(qrcode)) return showWrongCode();
    const look: AskLines<ItemToExport> = answer =>
      isCarton
        ? getCartonDetailWithQRCode(qrcode, ({ result }) => answer(result.chiTiet_Carton.map(toExport)))
        : getAttachmentItemDetailWithQRCode(qrcode, ({ result }) => answer([toExport(result)]));
    setReading(true);
    const isRead = await ask(look(lines => offer({ lines, about: qrcode, ask: look })));
    setReading(false);
    return isRead;
  };
  return (
    <FeatureScreen
      title="Quét QRCode"
      about={about}
      right={dataSource.data && <ScanCount count={totalOf(dataSource.data.listXuatKho_ItemDetai)} />}
      busy={reading}
    >
      {about && <InfoRow name={about} />}
      <ScanView onCode={take} />
      {sheet}
    </FeatureScreen>
  );
}
