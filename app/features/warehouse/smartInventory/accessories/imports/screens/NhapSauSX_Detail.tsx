import { useCallback } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { CartonsScreen } from '../../cartons/CartonsScreen';
import type { CartonItem } from '../../types';
import { getImportInventoryBillDetail, postCreateCartonImportFromBranch } from '../requests';
import { RETURNS } from '../texts';

/** Import bill for accessories that production returns, which are put into cartons here. */
export default function NhapSauSX_Detail() {
  const { id_PhieuNhapKho, id_Kho } = useParams<'NhapSauSX_Detail'>();
  const bill = useFetch(getImportInventoryBillDetail(id_PhieuNhapKho));
  const open = useCallback(
    ({ id_Carton }: CartonItem) => navigate('NhapSauSX_CartonDetail', { id_Carton, id_PhieuNhapKho }),
    [id_PhieuNhapKho],
  );
  return (
    <CartonsScreen
      title={bill.data?.result.so_PhieuNhapKho ?? RETURNS}
      dataSource={bill}
      id_Kho={id_Kho}
      create={(count, into, onSuccess) =>
        postCreateCartonImportFromBranch(
          { id_PhieuNhapKho, listCarton: Array.from({ length: count }, (_, id) => ({ id, id_Kho: into })) },
          onSuccess,
        )
      }
      onOpen={open}
      onScan={() => navigate('NhapSauSX_ScanQRCode', { id_PhieuNhapKho })}
    />
  );
}
