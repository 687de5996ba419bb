import { EmptyState } from '@/components/placeholders/EmptyState';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';

import { getLocationDryerWithScanQRCode, getRoomDetail } from '../requests';
import { RoomField, useDryerRoom } from '../rooms';
import { namedIn } from '../shelves';
import type { scanned } from '../types';

/** Scans the label of a place and opens it. */
export default function DryerRoomScanQRCode() {
  const { room, choose, ready } = useDryerRoom();
  return (
    <FeatureScreen title="Quét QR phòng sấy">
      <RoomField value={room} onChange={choose} />
      {room ? (
        <ScanView
          onCode={async (qrcode, ask) => {
            let batches: (typeof scanned)[] = [];
            const isRead = await ask(
              getLocationDryerWithScanQRCode(qrcode, found => {
                batches = found;
              }),
            );
            if (!isRead) return isRead;
            if (!batches.length) {
              // Returns true, as the same label would otherwise be scanned again at once.
              await dialogs.tell('', 'Mã này không có vị trí sấy, hoặc vị trí đang trống', 'warning');
              return true;
            }
            const { id_ViTri, id_PhongSay } = batches[0].detail;
            // The name of the place comes with the plan of its room.
            return ask(
              getRoomDetail(id_PhongSay, cells =>
                navigate('DryerDiagramDetail', { id_ViTri, ...namedIn(cells, id_ViTri), phong: room }),
              ),
            );
          }}
        />
      ) : (
        ready && <EmptyState text="Chọn phòng sấy để quét" />
      )}
    </FeatureScreen>
  );
}
