/*
 * Shows the reward of one year, which comes as a route param: the amount received on top, and
 * below it a bordered table of what it rests on. The reply is fetched for that year and rendered
 * inside FetchedScroll. If isAllOmitted holds for it, the placeholder takes the place of a table
 * full of unknowns.
 */
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { isAllOmitted } from '@/services/response/isAllOmitted';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { amountText, MainAmount } from '../MainAmount';
import { getRewardYear } from '../requests';
import { RewardYearSlice } from '../slice';
import type { RewardOfYear } from '../types';

/**
 * Both texts default to empty, so a field missing from the reply, such as xepLoai, leaves a blank
 * cell and the row keeps its shape.
 */
const RewardRow = ({ title = '', value = '' }: { title?: string; value?: string | number }) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.title]}>{title}</Text>
    <WholeText style={[styles.text, styles.value]}>{value}</WholeText>
  </View>
);

/**
 * heSo is a factor and not money, so it goes through formatNumber and needs its own test for
 * undefined; for the amounts amountText makes that test.
 */
const RewardYearView = ({ reward, year }: { reward: RewardOfYear; year: number }) => (
  <>
    <MainAmount label={`Thực nhận năm ${year}`} value={reward.thucNhan} />
    <View style={styles.rows}>
      <RewardRow title="Xếp loại" value={reward.xepLoai} />
      <RewardRow
        title="Hệ số thưởng"
        value={reward.heSo === undefined ? Strings.common.notKnown : formatNumber(reward.heSo)}
      />
      <RewardRow title="Thưởng cuối năm" value={amountText(reward.thuongNam)} />
      <RewardRow title="Thưởng thâm niên" value={amountText(reward.thuongThamNien)} />
    </View>
  </>
);

export default function RewardYear() {
  const { year } = useParams<'RewardYear'>();
  // Kept whole, as FetchedScroll and the placeholder both take it as their dataSource.
  const reward = useFetch(getRewardYear(year));
  return (
    <FeatureScreen slice={RewardYearSlice} title={Strings.screens.salary.reward}>
      <FetchedScroll dataSource={reward}>
        {reply =>
          isAllOmitted(reply) ? (
            <DataPlaceholder dataSource={reward} />
          ) : (
            <RewardYearView reward={reply} year={year} />
          )
        }
      </FetchedScroll>
    </FeatureScreen>
  );
}

/**
 * Rows draw their left, right and bottom edges and the container draws the top one, so no line
 * between two rows is doubled.
 */
const styles = StyleSheet.create({
  rows: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1, margin: scaleSize(10) },
  row: {
    borderBottomWidth: 1,
    borderColor: AppColors.lineDivider,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    flexDirection: 'row',
  },
  text: { ...AppTexts.rowTitle, padding: scaleSize(10) },
  title: { borderRightColor: AppColors.lineDivider, borderRightWidth: 1, flex: 1 },
  value: { textAlign: 'right', width: '45%' },
});
