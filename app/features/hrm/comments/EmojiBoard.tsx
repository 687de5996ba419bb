import { memo, useState } from 'react';
import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { emojiByKind } from './emoji';

interface Props {
  onPick: (emoji: string) => void;
}

/** Hundreds of buttons: not drawn anew by each emoji that is picked, as long as `onPick` stays the same. */
export const EmojiBoard = memo(function EmojiBoard({ onPick }: Props) {
  const [kind, setKind] = useState(emojiByKind[0]);
  return (
    <View style={styles.board}>
      <FlatList
        // The next kind begins at its top.
        key={kind.name}
        data={kind.emoji.split(' ')}
        keyExtractor={emoji => emoji}
        numColumns={COLUMNS}
        renderItem={({ item }) => (
          <TouchableOpacity style={styles.cell} onPress={() => onPick(item)} role="button">
            <Text style={styles.emoji} allowFontScaling={false}>
              {item}
            </Text>
          </TouchableOpacity>
        )}
      />
      <View style={styles.kinds} role="tablist">
        {emojiByKind.map(one => (
          <TouchableOpacity
            key={one.name}
            style={[styles.kind, one === kind && styles.chosen]}
            onPress={() => setKind(one)}
            role="tab"
            aria-selected={one === kind}
            aria-label={one.name}
          >
            <Icon
              name={one.icon}
              size={scaleSize(22)}
              color={one === kind ? AppColors.secondary2 : AppColors.deepGrey}
            />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
});

const COLUMNS = 8;

const styles = StyleSheet.create({
  board: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    height: scaleSize(240),
  },
  cell: {
    alignItems: 'center',
    height: AppMetrics.thumb,
    justifyContent: 'center',
    width: `${100 / COLUMNS}%`,
  },
  emoji: { fontSize: scaleSize(26) },
  kinds: { flexDirection: 'row' },
  kind: {
    alignItems: 'center',
    borderRadius: scaleSize(8),
    flex: 1,
    height: AppMetrics.thumb,
    justifyContent: 'center',
  },
  chosen: { backgroundColor: AppColors.lightBlue1 },
});
