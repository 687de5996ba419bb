/*
 * Offers the two ways into label checking, carrying out checks and viewing the report, as rows
 * that each name a screen.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

export default function LabelMenu() {
  const { labelLayout, reportLabel } = Strings.screens.iqa;
  return (
    <MenuScreen
      title={labelLayout}
      iconRight={false}
      rows={[
        { iconSet: 'fa5', iconName: 'tasks', label: 'Thực hiện', screen: 'LayoutMac' },
        { iconSet: 'fa5', iconName: 'chart-pie', label: reportLabel, screen: 'LayoutMac_Report' },
      ]}
    />
  );
}
