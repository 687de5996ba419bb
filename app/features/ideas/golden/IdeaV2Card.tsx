import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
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
  <View style={commonStyles.card}>
    <TouchableOpacity style={styles.text} activeOpacity={0.7} onPress={() => onPress(data)} role="button">
      <Text style={AppTexts.body} numberOfLines={6}>
        {data.noiDung}
      </Text>
    </TouchableOpacity>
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
  </View>
);

const styles = StyleSheet.create({
  text: { padding: scaleSize(12) },
  foot: {
    ...commonStyles.row,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    marginHorizontal: scaleSize(12),
    paddingVertical: scaleSize(4),
  },
  line: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row', minHeight: scaleSize(24) },
});
