import { type AreaTab, TabbedArea } from '@/navigation/TabbedArea';

const tabs: Record<string, AreaTab> = {
  HomeInventory: { label: 'Trang chính', icon: 'home', load: () => import('./FunctionMenu') },
  Diagram: { label: 'Trực quan', icon: 'map', load: () => import('../../diagram/screens/Diagram') },
  Stock: { label: 'Stock', icon: 'pie-chart', load: () => import('../../stock/screens/Stock') },
  VisualInventory: {
    label: 'Báo cáo',
    icon: 'podium',
    load: () => import('../../stock/screens/VisualInventory'),
    stays: true,
  },
};

/** The home of the fabric-roll warehouse. */
export default function SmartInventory() {
  return <TabbedArea tabs={tabs} />;
}
