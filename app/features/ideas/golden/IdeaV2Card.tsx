import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Row } from '@/components/rows/Row';
import { StateChip } from '@/components/rows/StateChip';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { authorOf } from './rules';
import type { IdeaV2Item } from './types';

interface Props {
  data: IdeaV2Item;
  onPress: (idea: IdeaV2Item) => void;
  onComment: (idea: IdeaV2Item) => void;
}

export const IdeaV2Card = ({ data, onPress, onComment }: Props) => (
  <Row style={commonStyles.card} activeOpacity={0.7} onPress={() => onPress(data)}>
    {!!data.noiDung && (
      <Text style={styles.text} numberOfLines={6}>
        {data.noiDung}
      </Text>
    )}
    <View style={styles.foot}>
      <View style={commonStyles.flex}>
        <View style={styles.line}>
          <Text style={AppTexts.note}>{formatDate(data.ngayTao, 'DD/MM/YYYY HH:mm') || 'N/A'}</Text>
          {!!data.maQD_KT_ID && <StateChip name="Đã thưởng" tone="done" />}
        </View>
        <Text style={AppTexts.rowTitle} numberOfLines={1}>
          {authorOf(data)}
        </Text>
      </View>
      <IconButton icon="chatbubble-outline" label="Bình luận" onPress={() => onComment(data)} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  text: { ...AppTexts.body, padding: scaleSize(12) },
  foot: {
    ...commonStyles.row,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    marginHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
  },
  line: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row', minHeight: scaleSize(24) },
});
