import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import type { RecordRow } from '@/components/documents/RecordRows';
import { Signatures } from '@/components/documents/Signatures';
import type { FetchResult } from '@/components/hooks/useFetch';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { sumOf } from '@/utils/numbers';

import { DeviceTransferSlice } from './slice';
import { stateOf } from './statuses';
import type { HasStatus, PheDuyetItem, TaiSanItem } from './types';

interface Props<T> {
  title: string;
  dataSource: Omit<FetchResult<T>, 'change'>;
  /** Rows above the status, which is added for both kinds of document. */
  rows: (record: T) => (RecordRow | false)[];
  assets: TaiSanItem[];
  /** Column widths, in percent. */
  widths: [name: number, code: number, maker: number, quantity: number];
  formatTotal?: (total: number) => string | number;
  levels: PheDuyetItem[];
  decisions: Decision<T>[];
}

/** A document of either kind with its assets, signatures and levels. */
export function DocumentDetail<T extends HasStatus>({
  dataSource,
  rows,
  assets,
  widths,
  formatTotal = total => total,
  levels,
  ...screen
}: Props<T>) {
  const columns: Column<TaiSanItem>[] = [
    { title: 'Tên tài sản', width: widths[0], text: ({ tenTaiSan }) => tenTaiSan },
    { title: 'Ký hiệu', width: widths[1], text: ({ kyHieu }) => kyHieu },
    { title: 'Hãng SX', width: widths[2], text: ({ tenHangSX }) => tenHangSX },
    { title: 'SL', width: widths[3], text: ({ soLuong }) => soLuong, align: 'right' },
  ];
  const total = sumOf(assets, ({ soLuong }) => soLuong);
  const signed = levels.filter(({ tenDayDu }) => tenDayDu != null);
  return (
    <DocumentScreen
      {...screen}
      slice={DeviceTransferSlice}
      dataSource={dataSource}
      rows={
        dataSource.data && [
          ...rows(dataSource.data),
          { icon: 'ios-pricetag', label: 'Trạng thái', state: stateOf(dataSource.data) },
        ]
      }
      iconColor={AppColors.primary}
      heading={
        <DataTable
          columns={columns}
          rows={assets}
          idOf={(_, index) => index}
          headColor={AppColors.deepAccent}
          emptyText={Strings.common.emptyList}
          total={['Tổng', null, null, formatTotal(total)]}
        />
      }
      footer={
        <Signatures
          items={signed.map(({ chucVu, thoiGianDuyet, tenDayDu }) => ({
            tenChucVu: chucVu,
            thoiGianDuyet: formatDate(thoiGianDuyet, 'DD/MM/YYYY'),
            hoTenNguoiDuyet: tenDayDu,
          }))}
        />
      }
    />
  );
}
