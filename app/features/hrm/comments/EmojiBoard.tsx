import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

interface Props {
  onPick: (emoji: string) => void;
}

/** Thousands of emoji: they are loaded when somebody first wants one. */
const loadBoard = async () => {
  const { EmojiKeyboard, vi: translation } = await import('rn-emoji-keyboard');
  return function Board({ onPick }: Props) {
    return (
      <EmojiKeyboard
        onEmojiSelected={({ emoji }) => onPick(emoji)}
        emojiSize={scaleSize(26)}
        categoryPosition="bottom"
        translation={translation}
        disableSafeArea
        hideHeader
        theme={{ category: { container: AppColors.white, containerActive: AppColors.lightBlue1 } }}
        styles={{ container: styles.keyboard }}
      />
    );
  };
};

export function EmojiBoard({ onPick }: Props) {
  const [Board, setBoard] = useState<ComponentType<Props>>();
  useEffect(() => void loadBoard().then(board => setBoard(() => board)), []);
  return <View style={styles.board}>{Board && <Board onPick={onPick} />}</View>;
}

const styles = StyleSheet.create({
  board: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    height: scaleSize(240),
  },
  keyboard: { borderRadius: 0, boxShadow: 'none', elevation: 0 },
});
