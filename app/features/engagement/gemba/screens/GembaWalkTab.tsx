import { useFetch } from '@/components/hooks/useFetch';
import { useToday } from '@/components/hooks/useToday';
import { type AreaTab, TabbedArea } from '@/navigation/TabbedArea';
import { useParams } from '@/navigation/useParams';

import { countOwnHandling } from '../requests';
import { openOnes } from '../rules';
import { weekOf } from '../weeks';

export default function GembaWalkTab() {
  const { loaiGemba } = useParams<'GembaWalkTab'>() ?? {};
  const today = useToday();
  const handling = useFetch(countOwnHandling(weekOf(today).year));
  const tabs: Record<string, AreaTab> = {
    GembaWalkList: {
      label: 'Gemba',
      icon: 'home-sharp',
      load: loadList,
      params: { loaiGemba },
    },
    GembaWalkReport: {
      label: 'Báo cáo',
      icon: 'podium-sharp',
      load: loadReport,
      stays: true,
      params: { loaiGemba },
    },
    GembaWalkPersional: {
      label: 'Của tôi',
      icon: 'person-sharp',
      load: loadPersonal,
      stays: true,
      badge: handling.data && openOnes(handling.data).length,
    },
  };
  return <TabbedArea tabs={tabs} />;
}

// Defined outside the component, as a tab's screen is identified by its loader.
const loadList = () => import('./GembaWalkList');
const loadReport = () => import('./GembaWalkReport');
const loadPersonal = () => import('./GembaWalkPersional');
