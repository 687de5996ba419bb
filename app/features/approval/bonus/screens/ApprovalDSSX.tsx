import { useMemo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { type Decision, DecisionBar } from '@/components/documents/DecisionBar';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { StateChip } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { DataTable } from '@/components/tables/DataTable';
import { AppImages } from '@/config/AppImages';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs, { type Day, sameDay } from '@/utils/dates';

import { canApprovalRewardDSSX } from '../../permissions';
import { BRANCHES, idOf, tables, TEAMS } from '../columns';
import { getCBCRewardData, getCBCRewardDataByID, updateCBCRewardData } from '../requests';
import { ranked, totalOf } from '../sales';
import { BonusSlice } from '../slice';
import { APPROVED, bonusStates, canBeDecided, CANCELLED } from '../states';
import type { BonusDay, BonusEntry, BonusRecord } from '../types';

const tabs = [
  { id: BRANCHES, name: 'CHI NHÁNH' },
  { id: TEAMS, name: 'TỔ SX' },
];

function State({ trangThai }: BonusRecord) {
  if (trangThai === APPROVED) {
    return (
      <Image
        source={AppImages.signApproval}
        style={styles.stamp}
        resizeMode="contain"
        accessible
        aria-label="Đã duyệt"
      />
    );
  }
  const state = bonusStates[trangThai];
  return state && <StateChip {...state} />;
}

const noEntries: BonusEntry[] = [];

export default function ApprovalDSSX() {
  const params = useParams<'ApprovalDSSX'>();
  const { requesting } = useSliceStatus(BonusSlice);
  const [tab, setTab] = useState(TEAMS);
  // The day chosen by the user. Until then, and after another notification, the bonuses that `params` names are
  // shown.
  const [chosen, setChosen] = useState<{ params: typeof params; day: Day }>();
  const [today] = useDay();
  const day = chosen && chosen.params === params ? chosen.day : undefined;
  const id = day ? undefined : params?.ID_KhenThuong;
  const shown = useFetch(
    id == null ? getCBCRewardData((day ?? today).format('DD/MM/YYYY')) : getCBCRewardDataByID(id),
  );
  const { info, details = noEntries } = shown.data ?? {};
  const columns = tables[tab];
  const entries = useMemo(() => ranked(details, tab === TEAMS), [details, tab]);
  const total = totalOf(entries);

  const chooseDay = (asked: Day) =>
    sameDay(asked, day) ? shown.reload() : setChosen({ params, day: asked });

  const decide = (trangThai: number): Decision<BonusDay>['send'] => {
    return decided =>
      updateCBCRewardData(decided, trangThai, () =>
        shown.change(held =>
          held.info?.id === decided.info.id ? { ...held, info: { ...held.info, trangThai } } : held,
        ),
      );
  };
  const isOpen = (decided: BonusDay) => canBeDecided(decided.info);
  return (
    <FeatureScreen slice={BonusSlice} title={Strings.screens.Approval.approvalRewardCBC}>
      <PeriodField
        required
        kind="day"
        label="Ngày"
        value={day ?? (info ? dayjs(info.ngay) : today)}
        onChange={chooseDay}
      />
      <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={setTab} />
      <View style={styles.notes}>
        <View>{info && <State {...info} />}</View>
        <Text style={styles.note}>ĐVT Thưởng: x 1000đ</Text>
      </View>
      <DataTable
        key={tab}
        columns={columns}
        rows={entries}
        idOf={idOf}
        total={shown.data && columns.map(({ text }, index) => text(total, index))}
        dataSource={shown}
        headColor={AppColors.section}
        headTextColor={AppColors.primary}
        textSize={tab === TEAMS ? 11 : 13}
        onRefresh={shown.reload}
      />
      {info && canApprovalRewardDSSX() && (
        <DecisionBar
          record={{ info, details }}
          busy={requesting}
          decisions={[
            { label: 'Huỷ bỏ', role: 'refuse', visible: isOpen, send: decide(CANCELLED) },
            { label: 'Phê duyệt', visible: isOpen, send: decide(APPROVED) },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  notes: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(10),
  },
  note: AppTexts.small,
  stamp: { height: scaleSize(40), width: scaleSize(80) },
});
