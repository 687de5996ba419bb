import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';

const nobody = () => '';
const columns: Column<never>[] = [
  { title: '#', width: 10, text: nobody },
  { title: 'Họ tên', width: 45, text: nobody },
  { title: 'Quyền', width: 45, text: nobody },
];

export default function CuttingPhanQuyenList() {
  return (
    <FeatureScreen title={Strings.screens.CuttingPhanQuyen.titleMenu}>
      <DataTable
        columns={columns}
        rows={[]}
        idOf={(_, index) => index}
        headColor={AppColors.section}
        headTextColor={AppColors.black}
        emptyText="No data"
      />
    </FeatureScreen>
  );
}
