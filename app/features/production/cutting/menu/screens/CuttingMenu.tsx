/*
 * Passes a fixed set of rows to the general menu screen, each with a label and the screen that it
 * opens. Three rows depend on a right to view, while the last one sets no condition here.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

import { canViewCut_BTP, canViewCuttingProgress } from '../../permissions';

export default function CuttingMenu() {
  // `CuttingBanThanhPham` is registered along with this menu but `CuttingProgress` along with the
  // plans, so the labels need both features.
  const { CuttingProgress, CuttingBanThanhPham, welcome } = Strings.screens;
  return (
    <MenuScreen
      title={welcome.functions.cuttingProgress}
      iconRight={false}
      rows={[
        {
          iconSet: 'fa5',
          iconName: 'cut',
          label: CuttingProgress.labelInListMain,
          screen: 'CuttingProgress',
          visible: canViewCuttingProgress,
        },
        {
          iconSet: 'fa5',
          iconName: 'cut',
          label: CuttingProgress.tracedPlans,
          screen: 'CuttingPlan',
          visible: canViewCuttingProgress,
        },
        {
          iconSet: 'fa5',
          iconName: 'store-alt',
          label: CuttingBanThanhPham.labelInListMain,
          screen: 'Cut_BTPList',
          visible: canViewCut_BTP,
        },
        {
          iconSet: 'fa5',
          iconName: 'layer-group',
          label: CuttingBanThanhPham.capBTP,
          screen: 'CuttingCapBTP',
        },
      ]}
    />
  );
}
