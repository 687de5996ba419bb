import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { DeviceSlice } from '../../slice';
import { AssetRow } from '../AssetRow';
import { deleteBienBanTiepNhan, deleteTaiSanFromBienBan, getBienBanTiepNhanDetail } from '../requests';
import type { ReceivedLine } from '../types';

/** What a branch has taken over with one delivery. */
export default function BienBanTiepNhanDetail() {
  const { id_BienBan } = useParams<'BienBanTiepNhanDetail'>();
  const of = useFetch(getBienBanTiepNhanDetail(id_BienBan));
  const { result, listBienBan_ChiTiet } = of.data ?? {};
  const takeOut = async ({ id }: ReceivedLine) => {
    if (await dialogs.ask('Xóa', 'Bạn muốn xóa thiết bị ra khỏi biên bản', ['Xóa', 'Cancel']))
      dispatch(deleteTaiSanFromBienBan({ id_BienBan, id_ChiTiet: id }, of.reload));
  };
  return (
    <DocumentScreen
      slice={DeviceSlice}
      title="Chi tiết biên bản tiếp nhận"
      dataSource={of}
      rows={
        result && [
          { label: 'Tên biên bản', value: result.tenBienBan },
          { label: 'Ghi chú', value: result.ghiChu },
        ]
      }
      heading={<InfoRow name={`Danh sách tài sản (${listBienBan_ChiTiet?.length})`} />}
      lines={listBienBan_ChiTiet}
      emptyText="Chưa có thiết bị nào"
      renderLine={({ item }) => (
        <AssetRow
          {...item}
          takeOut={<TakeOutButton name={item.soMay} onPress={() => void takeOut(item)} />}
        />
      )}
      separator={Divider}
      decisions={[
        {
          label: 'Thêm thiết bị',
          open: () => navigate('ScanQRCode_AddDevice_ToBienBan', { id_BienBan }),
        },
        {
          label: 'Xóa',
          role: 'refuse',
          question: { title: 'Xóa', text: 'Xác nhận xóa biên bản', yes: 'Xóa' },
          send: (_, { tell }) => deleteBienBanTiepNhan(id_BienBan, tell),
          leaves: true,
        },
      ]}
    />
  );
}
