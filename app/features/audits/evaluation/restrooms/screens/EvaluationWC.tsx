/*
 * Menu of the restroom checks, with four rows that each name the screen they lead to: scanning a
 * code, creating a location, creating a check and the report. It holds no state and loads nothing
 * itself.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../texts';

export default function EvaluationWC() {
  return (
    <MenuScreen
      title={texts.home}
      iconRight={false}
      rows={[
        { label: 'Quét QRCODE', iconSet: 'fa5', iconName: 'search-location', screen: 'QRCodeWC' },
        {
          label: 'Tạo vị trí vệ sinh',
          iconSet: 'fa5',
          iconName: 'location-arrow',
          screen: 'EvaluationCreateWC',
        },
        {
          label: 'Tạo phiếu kiểm tra vệ sinh',
          iconSet: 'fa5',
          iconName: 'tasks',
          screen: 'EvaluationWCSheet',
        },
        { label: 'Báo cáo kiểm tra', iconSet: 'fa5', iconName: 'chart-pie', screen: 'EvaluationCheckWC' },
      ]}
    />
  );
}
