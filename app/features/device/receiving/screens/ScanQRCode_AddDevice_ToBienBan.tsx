import { replyNotice } from '@/components/documents/replyNotice';
import { useReply } from '@/components/hooks/useReply';
import { useParams } from '@/navigation/useParams';

import { AssetScan } from '../AssetScan';
import { getBienBanTiepNhanDetail, postTaiSanToBienBan } from '../requests';

/** Adds machines to a record that is saved already. */
export default function ScanQRCode_AddDevice_ToBienBan() {
  const { id_BienBan } = useParams<'ScanQRCode_AddDevice_ToBienBan'>();
  const record = useReply(getBienBanTiepNhanDetail(id_BienBan));
  const lines = record.reply?.listBienBan_ChiTiet;
  return (
    <AssetScan
      id_BienBan={id_BienBan}
      record={record.reply?.result.tenBienBan}
      isHeld={({ id_TaiSan }) => lines?.some(({ idTaiSan }) => idTaiSan === id_TaiSan) ?? false}
      take={(asset, onTaken) =>
        postTaiSanToBienBan({ id_BienBan, ...asset }, reply => {
          onTaken();
          record.reload();
          void replyNotice(reply);
        })
      }
    />
  );
}
