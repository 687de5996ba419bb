import { useCallback } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { CartonsScreen } from '../../cartons/CartonsScreen';
import type { CartonItem } from '../../types';
import { getImportFromBranchBillDetail, postCreateCartonImportFromBranch } from '../requests';
import { ARRIVALS } from '../texts';

/** Import bill for accessories that another warehouse has sent, which are put into cartons here. */
export default function NhapNoiBo_Detail() {
  const { id_PhieuNhapKho, id_Kho } = useParams<'NhapNoiBo_Detail'>();
  const bill = useFetch(getImportFromBranchBillDetail({ id_PhieuNhapKho, id_Kho }));
  const open = useCallback(
    ({ id_Carton }: CartonItem) => navigate('NhapNoiBo_CartonDetail', { id_Carton, id_PhieuNhapKho, id_Kho }),
    [id_PhieuNhapKho, id_Kho],
  );
  return (
    <CartonsScreen
      title={bill.data?.result.so_PhieuNhapKho ?? ARRIVALS}
      dataSource={bill}
      isFull={bill.data && bill.data.listCarton.length > 1000}
      id_Kho={id_Kho}
      create={(count, into, onSuccess) =>
        postCreateCartonImportFromBranch(
          {
            id_PhieuNhapKho,
            id_Kho: into,
            listCarton: Array.from({ length: count }, (_, id) => ({ id, id_PhieuNhapKho, id_Kho: into })),
          },
          onSuccess,
        )
      }
      onOpen={open}
      onScan={() => navigate('NhapNoiBo_ScanQRCode', { id_PhieuNhapKho })}
    />
  );
}
