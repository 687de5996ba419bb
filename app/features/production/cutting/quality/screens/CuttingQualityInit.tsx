import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';

export default function CuttingQualityInit() {
  const { titleKiemTrai, titleKiemCat } = Strings.screens.CutQuality;
  const rows: MenuRow[] = [
    {
      label: titleKiemTrai,
      iconSet: 'fa5',
      iconName: 'window-restore',
      iconColor: AppColors.secondary,
      screen: 'KiemTrai_List',
    },
    { label: titleKiemCat, iconSet: 'fa5', iconName: 'cut', screen: 'KiemCat_List' },
  ];
  return (
    <MenuScreen title={Strings.screens.welcome.functions.cuttingProgress} rows={rows} iconRight={false} />
  );
}
