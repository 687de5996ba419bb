import { useParams } from '@/navigation/useParams';

import { PartCatalogue } from '../PartCatalogue';
import { postDeviceErrorHistoryDetail } from '../requests';

export default function CreateCapPhuTung() {
  const { repair, machine } = useParams<'CreateCapPhuTung'>();
  return (
    <PartCatalogue
      about={repair.id_YeuCau}
      machine={machine}
      issue={(part, khoiLuong, onIssued) =>
        postDeviceErrorHistoryDetail(repair, { ...part, khoiLuong }, onIssued)
      }
    />
  );
}
