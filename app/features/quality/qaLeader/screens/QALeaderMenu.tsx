/*
 * Lists the screens of the QA leader area and loads what they share as soon as the menu opens.
 */
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';

import { useCauses, useUnits } from '../lookups';

const inEndLine = 'Từ InEndLine';
/**
 * Two labels occur twice, "Báo cáo" among them; their section and screen tell them apart. Rows
 * without a section come first.
 */
const rows: MenuRow[] = [
  { label: 'Thực hiện kiểm tra', iconName: 'checkbox', screen: 'QALeader' },
  { label: 'Báo cáo', iconName: 'bar-chart', screen: 'QALeaderReport' },
  { label: 'Danh sách khắc phục cá nhân', iconName: 'warning', screen: 'QALeaderRepairList' },
  { label: 'Tổng hợp khắc phục', iconName: 'warning', screen: 'QALeaderRepairReport' },
  { label: 'Tổng hợp khắc phục v2', iconName: 'warning', screen: 'QALeaderRepairReport_v2' },
  {
    label: 'Danh sách khắc phục cá nhân',
    iconName: 'warning',
    screen: 'QALeaderRepairList_InEndLine',
    section: inEndLine,
  },
  { label: 'Báo cáo', iconName: 'bar-chart', screen: 'QALeaderRepairReport_v2_IEL', section: inEndLine },
  { label: 'Tổng hợp QA - InEndLine', iconName: 'bar-chart', screen: 'QALeaderRP_QA_IEL', section: 'Chung' },
];

export default function QALeaderMenu() {
  // Preloads data that most screens of this menu need.
  useUnits();
  // The results of both hooks are ignored here, as they are called for their loading alone.
  useCauses();
  return <MenuScreen title="QALeader" rows={rows} />;
}
