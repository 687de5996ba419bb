/*
 * Offers the two ways into laboratory tests: the orders with their results, and the stored
 * reports.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

export default function LabTestMenu() {
  return (
    <MenuScreen
      title="Lab Test"
      rows={[
        { label: 'Kết quả', iconName: 'checkbox-outline', screen: 'LabTestResults' },
        { label: 'Báo cáo', iconName: 'cash-outline', screen: 'LabTestReport' },
      ]}
    />
  );
}
