import type { ComponentProps } from 'react';

import { type Column, DataTable } from '@/components/tables/DataTable';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import type { OTDepartment } from './types';

const columns: Column<OTDepartment>[] = [
  { title: 'PHÒNG BAN', width: 28, text: ({ tenPhongBan }) => tenPhongBan },
  {
    title: 'THỜI GIAN',
    width: 23,
    text: ({ thoiGianBatDau, thoiGianKetThuc }) =>
      phrase`${formatDate(thoiGianBatDau, 'HH:mm')}\n${formatDate(thoiGianKetThuc, 'HH:mm')}`,
    align: 'center',
  },
  { title: 'S.NGƯỜI', width: 19, text: ({ soNguoi }) => soNguoi, align: 'right' },
  { title: 'LÝ DO', width: 30, text: ({ lyDo }) => lyDo },
];

type Props = Pick<ComponentProps<typeof DataTable<OTDepartment>>, 'rows' | 'onRowPress' | 'wrapRow'>;

export const OTDepartmentTable = (table: Props) => (
  <DataTable
    columns={columns}
    idOf={({ phongBanID }) => phongBanID}
    emptyText="Chưa có phòng ban nào"
    {...table}
  />
);
