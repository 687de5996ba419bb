/*
 * Fetches one machine and spreads it over three tabs: its own page, its maintenances and its
 * repairs. The single fetch result feeds the title, the badges and the pages, so they agree on the
 * same data. MachinePage gets the whole result because it also reloads it; the other two get just
 * the record, which is undefined until loaded, and the id from the route.
 */
import { useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { useParams } from '@/navigation/useParams';
import { reloadShown } from '@/store/shown';

import { MaintenancesPage } from '../../maintenance/MaintenancesPage';
import { RepairsPage } from '../../repairs/RepairsPage';
import { DeviceSlice } from '../../slice';
import { MachinePage } from '../MachinePage';
import { getDetailDevice } from '../requests';

type Tab = 'machine' | 'maintenances' | 'repairs';

/** One machine, with what was done to it and what waits. */
export default function DetailDevice() {
  const { id_TaiSan } = useParams<'DetailDevice'>();
  const [tab, setTab] = useState<Tab>('machine');
  const machine = useFetch(getDetailDevice(id_TaiSan));
  // The empty object keeps this working before the first load; the title then falls back to "Thiết
  // bị". The last two fields act as flags: whatever truthy value they hold, the badge reads "1".
  const { tenTaiSan, soMay, choBaoDuong, dangSuaChuaNew } = machine.data?.result ?? {};
  return (
    <FeatureScreen
      slice={DeviceSlice}
      // Only the first load covers the screen: each change of the tab reloads the machine, which stays readable
      // meanwhile.
      busy={machine.state === 'loading' && !machine.data}
      title={soMay || 'Thiết bị'}
      about={tenTaiSan}
    >
      <TabPages<Tab>
        tabs={[
          { key: 'machine', label: 'Thông tin' },
          { key: 'maintenances', label: 'Bảo dưỡng (v2)', badge: choBaoDuong ? '1' : undefined },
          { key: 'repairs', label: 'Sửa chữa (v2)', badge: dangSuaChuaNew ? '1' : undefined },
        ]}
        value={tab}
        onChange={next => {
          setTab(next);
          reloadShown();
        }}
        renderPage={key => {
          if (key === 'machine') return <MachinePage machine={machine} />;
          return key === 'repairs' ? (
            <RepairsPage machine={machine.data?.result} id_TaiSan={id_TaiSan} />
          ) : (
            <MaintenancesPage machine={machine.data?.result} id_TaiSan={id_TaiSan} />
          );
        }}
      />
    </FeatureScreen>
  );
}
