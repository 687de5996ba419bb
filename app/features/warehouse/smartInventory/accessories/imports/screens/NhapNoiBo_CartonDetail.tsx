import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { ImportCartonScreen } from '../ImportCartonScreen';
import { packingOf } from '../packing';
import { getListItemDetailFromCarton } from '../requests';
import { ARRIVALS } from '../texts';

export default function NhapNoiBo_CartonDetail() {
  const params = useParams<'NhapNoiBo_CartonDetail'>();
  return (
    <ImportCartonScreen
      title="Chi tiết carton"
      dataSource={useFetch(getListItemDetailFromCarton(params))}
      packing={packingOf(params.id_PhieuNhapKho, ARRIVALS)}
    />
  );
}
