import { ButtonAction } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { formatNumber, sumOf } from '@/utils/numbers';

import { cellName } from '../names';
import { getListChiBo } from '../requests';
import { DangVienSlice } from '../slice';
import type { ChiBoItem } from '../types';

const counts = [
  { title: 'Chính thức', field: 'chinhThuc' },
  { title: 'Dự bị', field: 'duBi' },
  { title: 'Tổng số', field: 'tongSo' },
] as const;

const columns: Column<ChiBoItem>[] = [
  { title: 'STT', width: 12, align: 'center', text: (_, index) => index + 1 },
  { title: 'Chi bộ', width: 37, text: ({ tenChiBo }) => cellName(tenChiBo) },
  ...counts.map(({ title, field }): Column<ChiBoItem> => ({
    title,
    width: 17,
    align: 'center',
    text: row => formatNumber(row[field]),
  })),
];

const openCell = (cell: ChiBoItem) => navigate('DangVienList', cell);

export default function ChiBoList() {
  const cells = useFetch(getListChiBo());
  const rows = cells.data?.results;
  return (
    <FeatureScreen
      slice={DangVienSlice}
      title="Danh sách chi bộ"
      right={<ButtonAction iconName="reload-outline" label="Tải lại" onPress={cells.reload} />}
    >
      <DataTable
        dataSource={cells}
        onRefresh={cells.reload}
        columns={columns}
        rows={rows}
        idOf={({ maChiBo_ID }) => maChiBo_ID}
        total={
          rows && [
            '',
            'Toàn đảng bộ',
            ...counts.map(({ field }) => formatNumber(sumOf(rows, row => row[field]))),
          ]
        }
        textSize={14}
        onRowPress={openCell}
      />
    </FeatureScreen>
  );
}
