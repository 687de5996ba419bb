import { IconF5 } from '@/components/icons/IconF5';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { AppColors, scaleSize } from '@/theme';

const icon = (name: string) => <IconF5 name={name} size={scaleSize(25)} color={AppColors.secondary2} />;

export default function LabelMenu() {
  const { labelLayout, reportLabel } = Strings.screens.iqa;
  return (
    <MenuScreen
      title={labelLayout}
      rows={[
        { iconComp: icon('tasks'), label: 'Thực hiện', screen: 'LayoutMac', iconRight: false },
        { iconComp: icon('chart-pie'), label: reportLabel, screen: 'LayoutMac_Report', iconRight: false },
      ]}
    />
  );
}
