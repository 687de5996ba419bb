import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { ImportCartonScreen } from '../ImportCartonScreen';
import { packingOf } from '../packing';
import { getListItemDetailInCartonNhapSauSX } from '../requests';
import { RETURNS } from '../texts';

export default function NhapSauSX_CartonDetail() {
  const params = useParams<'NhapSauSX_CartonDetail'>();
  return (
    <ImportCartonScreen
      title="Carton nhập sau SX"
      dataSource={useFetch(getListItemDetailInCartonNhapSauSX(params))}
      packing={packingOf(params.id_PhieuNhapKho, RETURNS)}
    />
  );
}
