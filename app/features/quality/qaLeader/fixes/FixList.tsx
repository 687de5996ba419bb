import { useCallback, useMemo, useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { type FetchAction, useFetch } from '@/components/hooks/useFetch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { dayText } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { QALeaderSlice } from '../slice';
import { isHandled, isMended, newestFirst, openedFix } from './fix';
import { FixCard } from './FixCard';
import type { fixes, NotifiedFix, SuaLoiItem } from './types';

type Group = (fix: SuaLoiItem) => string;

const byDay: Group = ({ ngayKiemTra }) => dayText(ngayKiemTra);
const groups: { id: number; name: string; of: Group }[] = [
  {
    id: 0,
    name: 'Nguyên nhân lỗi',
    of: ({ id_KiemTra, nguyenNhanLoi }) => phrase`${id_KiemTra} - ${nguyenNhanLoi}`,
  },
  { id: 1, name: 'Nhóm lỗi', of: ({ id_KiemTra, tenTieuChi }) => phrase`${id_KiemTra} - ${tenTieuChi}` },
];

interface Props {
  title: string;
  ask: FetchAction<typeof fixes>;
  /** True for errors that were found by the inspections of the line. */
  isInEndLine?: boolean;
  /** Data of the push message that opened the list. */
  notified?: NotifiedFix;
  /** Whose fixes they are: those of the user go by day, those of a team by cause or criterion. */
  whose: 'own' | 'team';
}

/** Errors to be mended; each leads to what was done about it. */
export function FixList({ title, ask, isInEndLine = false, notified, whose }: Props) {
  const fixed = useFetch(ask);
  const isTeams = whose === 'team';
  const [tab, setTab] = useState(0);
  const group = isTeams ? groups[tab].of : byDay;
  const sections = useMemo(
    () => sectionsBy(newestFirst(fixed.data?.results ?? []), group),
    [fixed.data, group],
  );
  const isDone = isTeams && isInEndLine ? isHandled : isMended;
  const renderFix = useCallback(
    ({ item }: { item: SuaLoiItem }) => (
      <FixCard
        fix={item}
        isDone={isDone(item)}
        named={isTeams}
        onPress={() =>
          navigate(
            isInEndLine ? 'QALeaderRepairInEndLineDetail' : 'QALeaderRepairDetail',
            openedFix(item, notified),
          )
        }
      />
    ),
    [isDone, isTeams, isInEndLine, notified],
  );
  return (
    <FeatureScreen
      slice={QALeaderSlice}
      title={title}
      right={<ButtonAction iconName="reload-outline" label="Tải lại" onPress={fixed.reload} />}
    >
      {isTeams && <SegmentedHeader listItem={groups} value={tab} onSelectedItem={setTab} />}
      <AppSectionList<SuaLoiItem, Section<SuaLoiItem>>
        data={sections}
        renderItem={renderFix}
        keyExtractor={({ id_KiemTra_ChiTiet, id_GiaiPhap, maNS }) =>
          `${id_KiemTra_ChiTiet} ${id_GiaiPhap} ${maNS}`
        }
        renderItemSeparator={Divider}
        headerStyle={header}
        titleSectionStyle={AppTexts.onColour}
        dataSource={fixed}
      />
    </FeatureScreen>
  );
}

const header = { backgroundColor: AppColors.deepAccent, marginBottom: 0, paddingVertical: scaleSize(6) };
