import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { PdfAnnotatePage } from './PdfAnnotatePage';

/** A page among all the others: it says which one it is. */
export const PdfAnnotatePage_v2 = (props: ComponentProps<typeof PdfAnnotatePage>) => (
  <View>
    <PdfAnnotatePage {...props} />
    <Text style={styles.place}>
      Page {props.index + 1}/{props.annotation.document.pages.length}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: {
    ...AppTexts.fine,
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary,
    borderRadius: 3,
    borderWidth: 0.5,
    bottom: scaleSize(10),
    paddingHorizontal: scaleSize(4),
    pointerEvents: 'none',
    position: 'absolute',
    right: 10,
  },
});
