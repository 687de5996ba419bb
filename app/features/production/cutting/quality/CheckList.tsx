import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { TabPages } from '@/components/screens/TabPages';
import { Strings } from '@/i18n';
import { reloadShown } from '@/store/shown';

import type { CheckKind } from './kinds';
import { LaysOfMonth } from './LaysOfMonth';
import { CuttingQualitySlice } from './slice';

const tabs = [
  { key: 'waiting', label: 'Chưa kiểm' },
  { key: 'checked', label: 'Đã kiểm' },
] as const;

/** The lays that wait for a check, and those that have had it. */
export function CheckList({ kind }: { kind: CheckKind }) {
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('waiting');
  const { search, props } = useSearch('type');
  const header = (
    <SearchHeader
      title={Strings.screens.CutQuality[kind.list]}
      goBack={useWayBack()}
      {...props}
      placeHolder={Strings.screens.CuttingProgress.placeSearch}
    />
  );
  return (
    <FeatureScreen slice={CuttingQualitySlice} header={header}>
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={next => {
          setTab(next);
          // Reloads the lists, as colleagues may have checked some of the lays.
          reloadShown();
        }}
        renderPage={key => <LaysOfMonth kind={kind} iTrangThai={kind[key]} search={search} />}
      />
    </FeatureScreen>
  );
}
