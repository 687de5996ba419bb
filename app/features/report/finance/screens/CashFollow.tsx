/*
 * Lists the cash reports as menu rows that lead to their screens.
 */
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';

import { texts as titles } from '../../texts';
import { texts } from '../texts';

/**
 * The labels are also the titles of the screens they open, so changing a text changes both.
 */
const rows: MenuRow[] = [
  { label: texts.cashFollowThuChi, screen: 'CFThuChi' },
  { label: texts.cashFollowSoDu, screen: 'CFSoDu' },
  { label: texts.cashFollowBank, screen: 'CFBank' },
  { label: texts.cashFollowDuChi, screen: 'CFDuChi' },
  { label: texts.cashFollowCongNo, screen: 'CFKHNo' },
];

export default function CashFollow() {
  return <MenuScreen title={titles.cashFollow} rows={rows} />;
}
