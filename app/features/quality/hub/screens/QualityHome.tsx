import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

import { QualitySlice } from '../slice';

export default function QualityHome() {
  return (
    <MenuScreen
      slice={QualitySlice}
      title={Strings.screens.welcome.functions.quality}
      menu="QualityHome"
      iconRight={false}
    />
  );
}
