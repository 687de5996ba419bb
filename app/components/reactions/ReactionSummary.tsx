import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppTexts, scaleSize } from '@/theme';
import { asList, type MaybeList } from '@/utils/common';

import { ReactionIcon } from './ReactionIcon';
import { reactionKinds } from './reactions';

interface Props {
  /** The kinds of reaction there are, in any order. */
  lastEmojiSelected?: MaybeList<number>;
  countReaction?: number | string | null;
  onShowModalReaction: () => void;
  styleReaction?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** How a post has been received: the kinds of reaction it has, and how many. */
export const ReactionSummary = ({
  lastEmojiSelected,
  countReaction,
  onShowModalReaction,
  styleReaction,
  styleText,
}: Props) => (
  <TouchableOpacity
    style={styles.summary}
    activeOpacity={0.4}
    onPress={onShowModalReaction}
    hitSlop={8}
    role="button"
    aria-label={`${countReaction ?? 'Các'} lượt bày tỏ cảm xúc`}
  >
    <View style={[styles.row, styleReaction]}>
      {reactionKinds.map(
        ({ code }) =>
          asList(lastEmojiSelected).includes(code) && (
            <View key={code} style={styles.badge}>
              <ReactionIcon code={code} size={18} />
            </View>
          ),
      )}
      <Text style={[styles.count, styleText]}>{countReaction ?? 'Cảm xúc'}</Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  summary: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row' },
  badge: { padding: 1 },
  count: { ...AppTexts.note, marginLeft: scaleSize(5) },
});
