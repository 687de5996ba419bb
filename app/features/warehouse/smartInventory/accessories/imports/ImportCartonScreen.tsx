import type { FetchResult } from '@/components/hooks/useFetch';

import { PackedCarton } from '../cartons/PackedCarton';
import type { Packing } from '../packing/usePacking';
import type { ImportCarton } from './requests';
import type { ImportLine } from './types';

interface Props {
  title: string;
  dataSource: FetchResult<ImportCarton>;
  packing: Packing<ImportLine>;
}

/** Carton for the accessories of an import bill. */
export const ImportCartonScreen = (props: Props) => (
  <PackedCarton
    {...props}
    contentsOf={({ result, listItemDetail }) => ({ carton: result, items: listItemDetail })}
    linesOf={({ listPhieuNhap_ChiTiet }) => listPhieuNhap_ChiTiet}
  />
);
