/*
 * Shows the follow table and the problems as two tabs, each with a module that is imported when
 * its `load` runs.
 */
import { type AreaTab, TabbedArea } from '@/navigation/TabbedArea';

const tabs: Record<string, AreaTab> = {
  Patrol: { label: 'Tuần tra', icon: 'shield-checkmark', load: () => import('./Patrol'), stays: true },
  Problem: { label: 'Vấn đề', icon: 'warning', load: () => import('./Problem'), stays: true },
};

/** What the administration sees of the guards' rounds. */
export default function AdminPatrol() {
  return <TabbedArea tabs={tabs} />;
}
