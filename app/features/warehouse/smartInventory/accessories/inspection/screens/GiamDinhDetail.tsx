import { useCallback } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { CartonsScreen } from '../../cartons/CartonsScreen';
import type { CartonItem } from '../../types';
import { getInspectionDetail, postCreateCartonWitdPackingList } from '../requests';

/** Inspection, whose delivered accessories are put into cartons here. */
export default function GiamDinhDetail() {
  const { id_GiamDinhNPL, id_PackingList, id_Kho } = useParams<'GiamDinhDetail'>();
  const inspection = useFetch(getInspectionDetail({ id_GiamDinhNPL, id_PackingList }));
  const open = useCallback(
    ({ id_Carton }: CartonItem) => navigate('CartonDetail', { id_Carton, id_GiamDinhNPL }),
    [id_GiamDinhNPL],
  );
  return (
    <CartonsScreen
      title="Chi tiết giám định"
      about={inspection.data?.result.so_GiamDinhNPL}
      dataSource={inspection}
      id_Kho={id_Kho}
      create={(count, into, onSuccess) =>
        postCreateCartonWitdPackingList(
          Array.from({ length: count }, (_, id) => ({ id, id_PackingList, id_GiamDinhNPL, id_Kho: into })),
          onSuccess,
        )
      }
      onOpen={open}
      onScan={() => navigate('GiamDinhPL_ScanQRCode', { id_GiamDinhNPL, id_PackingList })}
    />
  );
}
