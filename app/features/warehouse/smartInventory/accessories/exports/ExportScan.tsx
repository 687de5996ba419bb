import { useState } from 'react';

import type { Answer } from '@/components/documents/replyNotice';
import type { Ask } from '@/components/hooks/useAsk';
import type { Reply } from '@/components/hooks/useReply';
import { type AskLines, useQuantitySheet } from '@/components/quantities/useQuantitySheet';
import { InfoRow } from '@/components/rows/InfoRow';
import { ScanCount } from '@/components/scan/GatherScreen';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { AppAction } from '@/store/createReducer';
import { phrase } from '@/utils/phrase';

import { IssuedLine } from '../../documents/RollLine';
import { useAdded } from '../../documents/useAdded';
import { isItemLabel, readCode, refuseCode } from '../codes';
import { canUpdateKhoPL } from '../permissions';
import { getAttachmentItemDetailWithQRCode, getCartonDetailWithQRCode } from '../requests';
import type { AttachmentItem } from '../types';
import type { Exported } from './ExportedItems';
import { exportRule, onOneLine, sentItem, totalOf } from './rules';
import type { ItemToExport, SentItem } from './types';

interface Props {
  /** The bill on which they are issued; the title bar has its total. */
  of: Omit<Reply<Exported>, 'change'>;
  /** Which bill that is. */
  about: string | undefined;
  /** What is wrong with an item; it can be issued all the same. */
  warningOf: (item: AttachmentItem) => string | undefined;
  /** Told where more is typed than there is. */
  refusal: string;
  /** Nothing is sent while nothing is typed. */
  needsQuantity?: boolean;
  send: (items: SentItem[], onSuccess: (reply: Answer) => void) => AppAction;
}

const labelOf = ({ item }: ItemToExport) => phrase`Số lượng xuất ${item.tenChungLoaiVatTu} ${item.maHang}`;
const unitOf = ({ item }: ItemToExport) => item.donViTinh;

/** What is issued starts at 0: what a label tells of it was issued before. */
const toExport = (item: AttachmentItem): ItemToExport => ({ item, soLuong_Xuat: 0 });

/** Issues accessories: reads the labels of cartons and items, and asks how much of each is taken. */
export function ExportScan({ of, about, warningOf, refusal, needsQuantity, send }: Props) {
  const [reading, setReading] = useState(false);
  const added = useAdded(of.reload);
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

  const take = async (qrcode: string, ask: Ask) => {
    const isCarton = readCode(qrcode)?.kind === 'carton';
    if (!isCarton && !isItemLabel(qrcode)) return refuseCode();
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
      right={of.reply && <ScanCount count={totalOf(of.reply.listXuatKho_ItemDetai)} />}
      busy={reading}
    >
      {about && <InfoRow name={about} />}
      <ScanView onCode={take} />
      {sheet}
    </FeatureScreen>
  );
}
