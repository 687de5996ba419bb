/*
 * Lists the labour reports as menu rows that lead to their screens.
 */
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';

import { texts as titles } from '../../texts';
import { texts } from '../texts';

/**
 * Labels double as the titles of the opened screens.
 */
const rows: MenuRow[] = [
  { label: texts.lbBienDong, screen: 'LMVolatility' },
  { label: texts.lbChamCong, screen: 'LMTimekeeping' },
  { label: texts.lbTheoDoiGioLamViec_K8, screen: 'LMTimeWorkK8' },
];

export default function LaborManager() {
  return <MenuScreen title={titles.laborManager} rows={rows} />;
}
