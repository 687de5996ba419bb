import { showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { AssetScan } from '../AssetScan';
import { getBienBanTiepNhanDetail, postTaiSanToBienBan } from '../requests';

/** Adds machines to a record that is saved already. */
export default function ScanQRCode_AddDevice_ToBienBan() {
  const { id_BienBan } = useParams<'ScanQRCode_AddDevice_ToBienBan'>();
  const record = useFetch(getBienBanTiepNhanDetail(id_BienBan));
  const lines = record.data?.listBienBan_ChiTiet;
  return (
    <AssetScan
      id_BienBan={id_BienBan}
      record={record.data?.result.tenBienBan}
      isHeld={({ id_TaiSan }) => lines?.some(({ idTaiSan }) => idTaiSan === id_TaiSan) ?? false}
      take={(asset, onTaken) =>
        postTaiSanToBienBan({ id_BienBan, ...asset }, reply => {
          onTaken();
          record.reload();
          void showServerMessage(reply);
        })
      }
    />
  );
}
