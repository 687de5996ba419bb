import { EmptySign } from '@/components/lists/EmptySign';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';

import { getLocationDryerWithScanQRCode } from '../requests';
import { RoomField, useDryerRoom } from '../rooms';

/** Opens the place whose label it reads. */
export default function DryerRoomScanQRCode() {
  const { room, choose, ready } = useDryerRoom();
  return (
    <FeatureScreen title="Quét QR phòng sấy">
      <RoomField value={room} onChange={choose} />
      {room ? (
        <ScanView
          onCode={async (qrcode, ask) => {
            let notice: Promise<boolean> | undefined;
            const isRead = await ask(
              getLocationDryerWithScanQRCode(qrcode, ([found]) => {
                if (!found) {
                  notice = dialogs.tell('', 'Mã này không có vị trí sấy, hoặc vị trí đang trống', 'warning');
                  return;
                }
                const { id_ViTri, tenViTri, sucChua } = found.detail;
                navigate('DryerDiagramDetail', {
                  id_ViTri,
                  tenViTri: tenViTri || String(id_ViTri),
                  sucChua,
                  phong: room,
                });
              }),
            );
            // The label is still in front of the camera.
            await notice;
            return isRead;
          }}
        />
      ) : (
        ready && <EmptySign text="Chọn phòng sấy để quét" />
      )}
    </FeatureScreen>
  );
}
