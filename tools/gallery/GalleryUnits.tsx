/*
 * Plays through choosing units from a tree without a server: the load begins as failed, a reload
 * makes it succeed after a short wait, and the chosen units are kept apart from it. A stored
 * choice is therefore present before the tree exists.
 */
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import type { LoadState } from '@/components/hooks/loadState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { storedUnits, type Unit, unitNames, unitTree } from '@/components/select/units';
import { UnitTreeField } from '@/components/select/UnitTreeField';
import { AppMetrics } from '@/theme';

import { Section } from './Section';

const names = ['Xưởng may Bình Minh', 'Xưởng may Sông Hậu', 'Văn phòng công ty'];
const teams = ['Chuyền may 1', 'Chuyền may 2', 'Phòng Kỹ thuật'];
/**
 * Nine rows, three teams under each unit. The second unit has code "02" and the team ids 10, 11
 * and 12.
 */
const catalogue = names.flatMap((tenDonViCha, unit) =>
  teams.map((tenPhongBan, team) => ({
    maDonVi: `0${unit + 1}`,
    tenDonViCha,
    phongBanID: 10 * unit + team,
    tenPhongBan,
  })),
);
/**
 * The first entry points at team 11, "Chuyền may 2" of "Xưởng may Sông Hậu"; the second names no
 * team and so stands for the whole unit "03".
 */
const stored = storedUnits([
  { maDonViCha: '02', maBoPhan: 11 },
  { maDonViCha: '03', maBoPhan: null },
]);

/** Recipients of a survey: whole units, or some of their teams. */
export default function GalleryUnits() {
  const [state, setState] = useState<LoadState>('failed');
  const [chosen, setChosen] = useState<Unit[]>(stored);
  // Undefined until the load is done, so the field and unitNames must both work without a tree.
  const units = state === 'loaded' ? unitTree(catalogue) : undefined;
  const read = {
    state,
    reload: () => {
      setState('loading');
      setTimeout(() => setState('loaded'), 500);
    },
  };
  return (
    <FeatureScreen title="Units">
      <ScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Section title="UnitTreeField">
          <UnitTreeField
            label="Đơn vị tiếp nhận"
            placeholder="Bấm chọn đơn vị tiếp nhận"
            units={units}
            read={read}
            value={chosen}
            onChange={setChosen}
            mayChooseAll
            withAll
            storedNames="Sông Hậu, Văn phòng"
          />
          <Text testID="names">{unitNames(chosen, units)}</Text>
          <AppButton label="Bỏ hết" onPress={() => setChosen([])} />
        </Section>
      </ScrollView>
    </FeatureScreen>
  );
}
