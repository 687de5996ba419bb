import { StyleSheet } from 'react-native';

import { InfoListItem } from '@/components/rows/InfoListItem';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { inspectedOn, stateOf } from './plans';
import type { PreFinalPlanItem } from './types';

/** A shipment on the list, with its last inspection. */
export const PlanRow = ({ plan, onPress }: { plan: PreFinalPlanItem; onPress: () => void }) => (
  <InfoListItem
    title={phrase`${plan.maHang} · PO: ${plan.po}`}
    description={[plan.tenKhachHang, `Lần xuất: ${plan.lanXuat}`, inspectedOn(plan)].join('\n')}
    topRight={plan.ketQua_KiemTra_Tong && `KQ: ${plan.ketQua_KiemTra_Tong}`}
    state={stateOf(plan)}
    bottomRight={plan.tyLe_Loi && `Tỉ lệ lỗi: ${plan.tyLe_Loi}`}
    onPress={onPress}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12), paddingVertical: scaleSize(4) },
});
