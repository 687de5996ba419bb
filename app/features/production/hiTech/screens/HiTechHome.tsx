import { MenuScreen } from '@/components/screens/MenuScreen';
import { AppImages } from '@/config/AppImages';
import { Strings } from '@/i18n';

/** `VexHome` isn't built yet; the row says so. */
export default function HiTechHome() {
  const { title, lum, vex } = Strings.screens.hiTech;
  return (
    <MenuScreen
      title={title}
      rows={[
        { label: lum.title, imageAssets: AppImages.iconLum, screen: 'LumHome' },
        { label: vex.title, imageAssets: AppImages.iconVex, screen: 'VexHome' },
      ]}
    />
  );
}
