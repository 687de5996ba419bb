/*
 * Shows the feature's menu and, once the user's record has been checked, a toast about their own
 * card. The check and the slice both come from the `hrm` feature.
 */
import { useLoad } from '@/components/hooks/useLoad';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { checkCCCD } from '@/features/hrm/citizenId/requests';
import { HrmSlice } from '@/features/hrm/slice';
import { AppGlobals } from '@/notices/AppGlobals';

const MISSING = 'BẠN CẦN CẬP NHẬT THẺ CĂN CƯỚC CÔNG DÂN ĐỂ BỔ SUNG THÔNG TIN NHÂN SỰ';
const FOR_OTHERS = 'Mỗi cá nhân có thể tự cập nhật thẻ căn cước hoặc có thể Cập nhật hộ nhiều người khác';

/**
 * No record means no toast. An empty `soCCCD` brings the call to add a card, a filled one the hint
 * that others' cards can be updated too.
 */
function remind(record: { soCCCD: string } | undefined) {
  if (!record) return;
  const text1 = record.soCCCD ? FOR_OTHERS : MISSING;
  AppGlobals.showToast({ type: 'info', position: 'bottom', text1 });
}

/**
 * `as const` keeps each screen name a literal type instead of a plain string.
 */
const rows = [
  { label: 'Quét QR', iconName: 'checkbox-outline', screen: 'UpdateCCCD_ScanQR' as const },
  { label: 'Lịch sử cập nhật', iconName: 'bar-chart-outline', screen: 'UpdateCCCD_Report' as const },
  { label: 'Hướng dẫn sử dụng', iconName: 'bar-chart-outline', screen: 'HDSD_UpdateCCCDContainer' as const },
];

export default function UpdateCCCDMenu() {
  useLoad(checkCCCD(remind), { reloads: false });
  return <MenuScreen slice={HrmSlice} title="Cập nhật thông tin" rows={rows} />;
}
