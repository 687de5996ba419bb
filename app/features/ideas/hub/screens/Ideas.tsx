/*
 * Gathers the area of ideas under four tabs, whose screens come from several folders. Each is a
 * dynamic import, which runs only when its load function is called.
 */
import { type AreaTab, TabbedArea } from '@/navigation/TabbedArea';

/**
 * Stands outside the component, so renders pass the same object.
 */
const tabs: Record<string, AreaTab> = {
  IdeasList: {
    label: 'Ý tưởng',
    icon: 'home',
    load: () => import('../../proposals/screens/IdeasList'),
    stays: true,
  },
  Ideas_Subscription: {
    label: 'Đăng ký',
    icon: 'trail-sign',
    load: () => import('../../uses/screens/Ideas_Subscription'),
    stays: true,
  },
  Ideas_GoldList: {
    label: 'Bảng vàng',
    icon: 'trophy',
    load: () => import('../../proposals/screens/Ideas_GoldList'),
    stays: true,
  },
  Ideas_Report: { label: 'Báo cáo', icon: 'person', load: () => import('../ReportMenu'), stays: true },
};

export default function Ideas() {
  return <TabbedArea tabs={tabs} />;
}
