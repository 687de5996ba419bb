import { StyleSheet, Text, View } from 'react-native';

import { useFontScale } from '@/components/hooks/useFontScale';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { Row } from '@/components/rows/Row';
import { type State, StateChip } from '@/components/rows/StateChip';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { stateOf } from './rules';
import type { PatrolPointItem } from './types';

const signOf = (point: PatrolPointItem): State | undefined => {
  switch (stateOf(point)) {
    case 'done':
      return { name: phrase`Đã quét ${formatDate(point.thucHien, 'HH:mm')}`, tone: 'done' };
    case 'due':
      return { name: 'Đến giờ', tone: 'waits' };
    case 'missed':
      return { name: 'Quá giờ', tone: 'refused' };
    case 'later':
      return undefined;
  }
};

interface Props {
  point: PatrolPointItem;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** When a check point is to be visited, by whom, and what became of it. */
export function PatrolPointCard({ point, ...presses }: Props) {
  const { mocTG, tenDiem, ghiChu, hoTen, thucHien } = point;
  useMinuteTick();
  // With large letters the state moves below, so that the texts keep room for whole words.
  const flexBasis = scaleSize(100) * useFontScale(2);
  const sign = signOf(point);
  return (
    <Row style={[commonStyles.card, styles.card]} activeOpacity={0.6} {...presses}>
      <Text style={[styles.time, thucHien && styles.done]}>{formatDate(mocTG, 'HH:mm')}</Text>
      <View style={[styles.texts, { flexBasis }, thucHien && styles.done]}>
        <Text style={AppTexts.heading}>{tenDiem}</Text>
        {ghiChu !== '' && <Text style={AppTexts.note}>{ghiChu}</Text>}
        <Text style={AppTexts.note}>{hoTen}</Text>
      </View>
      {sign && <StateChip {...sign} />}
    </Row>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    columnGap: scaleSize(12),
    flexDirection: 'row',
    flexWrap: 'wrap',
    minHeight: scaleSize(72),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
    rowGap: scaleSize(6),
  },
  time: { ...AppTexts.figure, minWidth: scaleSize(76) },
  texts: { flexGrow: 1, flexShrink: 1 },
  done: { opacity: 0.75 },
});
