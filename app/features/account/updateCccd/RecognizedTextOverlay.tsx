/*
 * Lays tappable outlines over a picture, one for a whole block of text or one for a single word,
 * as the two switches ask. Frames come in pixels of the real picture and are multiplied by `scale`
 * to fit the picture on the screen.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { TextBlock, TextFrame } from '@/platform/textRecognition';
import { AppColors } from '@/theme';

interface Props {
  blocks: TextBlock[];
  /**
   * Both switches can be on: a block's words are drawn after its own outline, so they lie above it
   * and take the tap.
   */
  showBlocks: boolean;
  showWords: boolean;
  /** Size of the picture on the screen, divided by its real size. */
  scale: number;
}

/** Outlines what was recognised on a picture; a tap tells the text. */
export const RecognizedTextOverlay = ({ blocks, showBlocks, showWords, scale }: Props) =>
  blocks.flatMap((block, index) => [
    showBlocks && <Outline key={`block ${index}`} {...block} scale={scale} />,
    ...(showWords ? block.lines.flatMap(({ elements }) => elements) : []).map((word, number) => (
      <Outline key={`word ${index} ${number}`} {...word} scale={scale} />
    )),
  ]);

/**
 * Draws nothing without a frame. At a scale of 0.5 a frame with left 100 and width 80 lands at 50,
 * 40 wide. Positions are absolute, so the parent has to start at the picture's top left corner.
 */
const Outline = ({ text, frame, scale }: { text: string; frame?: TextFrame; scale: number }) =>
  frame && (
    <TouchableOpacity
      style={[
        styles.outline,
        {
          height: frame.height * scale,
          left: frame.left * scale,
          top: frame.top * scale,
          width: frame.width * scale,
        },
      ]}
      onPress={() => void dialogs.tell('', text)}
      role="button"
      aria-label={text}
    />
  );

const styles = StyleSheet.create({
  outline: {
    backgroundColor: 'rgba(32, 133, 239, 0.25)',
    borderColor: AppColors.secondary2,
    borderRadius: 5,
    borderWidth: 1,
    position: 'absolute',
  },
});
