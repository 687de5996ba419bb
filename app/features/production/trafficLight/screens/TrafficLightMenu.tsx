import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

export default function TrafficLightMenu() {
  const { welcome, trafficLight } = Strings.screens;
  return (
    <MenuScreen
      title={welcome.functions.trafficLight}
      rows={[
        { iconName: 'checkbox-outline', label: trafficLight.checkQuality, screen: 'ListTrafficLight' },
        { iconName: 'bar-chart-outline', label: trafficLight.reportQuality, screen: 'ListTrafficLight' },
      ]}
    />
  );
}
