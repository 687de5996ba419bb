import { navigate } from '@/navigation/NavigationService';
import { formatDate } from '@/utils/dates';

import { planState } from '../plans/plans';
import { RoomCard } from '../RoomCard';
import type { CuttingProgressPlanItem } from './types';

export const ProgressPlanCard = ({ plan }: { plan: CuttingProgressPlanItem }) => (
  <RoomCard
    title={`Sơ đồ: ${plan.tenSoDo}`}
    state={planState(plan.trangThai)}
    lines={[
      { icon: 'layers-outline', label: 'Vật tư', value: plan.tenChungLoaiVatTu },
      { icon: 'color-palette-outline', label: 'Màu SP', value: plan.tenMau_SanPham },
      { icon: 'calendar-outline', label: 'Ngày cắt', value: formatDate(plan.ngayCat, 'DD/MM/YYYY') },
    ]}
    figures={[
      { label: 'Đầu bàn', value: plan.banCat },
      { label: 'Số lá đã cắt', value: `${plan.daCat}/${plan.soLa_KH_Ngay}` },
    ]}
    onPress={() => navigate('CuttingProgressListCut', { dataPlan: plan })}
  />
);
