import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

/** Only the orders are built yet; the other rows say so. */
export default function LumHome() {
  const { lum } = Strings.screens.hiTech;
  return (
    <MenuScreen
      title={lum.title}
      rows={[
        { label: lum.orderTitle, iconName: 'cart-outline', screen: 'LumOrders' },
        { label: lum.priceTitle, iconName: 'cash-outline', screen: 'LumPrices' },
        { label: lum.acceptanceTitle, iconName: 'checkmark-done-outline', screen: 'LumAcceptance' },
        { label: lum.reportTitle, iconName: 'pie-chart-outline', screen: 'LumReport' },
      ]}
    />
  );
}
