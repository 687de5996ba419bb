import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { piecesOf, placeOf } from './overlay';
import type { RecognizedText, TextBlock } from './types';

interface Look {
  /** Displayed width of the photo divided by its original width. */
  scale: number;
  /** The texts lie on the photo itself, not on white paper. */
  hideBackground: boolean;
}

/** The texts found on a photo, each at its place. */
export const ResponseRenderer = ({ response, ...look }: Look & { response: RecognizedText }) => (
  <View style={StyleSheet.absoluteFill}>
    {response.blocks.slice(1).map((line, index) => (
      <Block key={index} line={line} {...look} />
    ))}
  </View>
);

const Block = memo(function Block({ line, scale, hideBackground }: Look & { line: TextBlock }) {
  const { textSize, ...place } = placeOf(line.rect, scale);
  const color = hideBackground ? AppColors.blue : AppColors.secondary2;
  return (
    <View
      style={[
        styles.box,
        line.showError && styles.wrong,
        place,
        { backgroundColor: hideBackground ? AppColors.nothing : AppColors.white },
      ]}
    >
      <Text style={font(textSize, 'bold', color)} allowFontScaling={false}>
        {piecesOf(line).map((piece, at) => (
          <Text key={at} style={piece.wrong && styles.wrongText}>
            {piece.text}
          </Text>
        ))}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { borderColor: AppColors.red, borderWidth: scaleSize(0.3), position: 'absolute' },
  wrong: { borderColor: AppColors.danger, borderWidth: scaleSize(0.7) },
  wrongText: { color: AppColors.danger },
});
