import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../texts';

const rows: MenuRow[] = [
  { label: texts.operations, iconName: 'checkbox', screen: 'TechnologyOperationCheck' },
  { label: texts.improvements, iconName: 'checkbox', screen: 'TechnologyImprovementCheck' },
  { label: 'Báo cáo', iconName: 'bar-chart', screen: 'TechnologyReport' },
  // Leads to the approvals of another feature on purpose: the company wants them here.
  { label: 'Xếp hạng chi nhánh', iconName: 'ribbon', screen: 'PXD_ExportBill' },
];

export default function TechnologyInternalCheck() {
  return <MenuScreen title="Kiểm tra nội bộ" rows={rows} />;
}
