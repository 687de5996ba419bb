import { StyleSheet, View } from 'react-native';

import { PdfPage } from '@/platform/pdf';
import { AppColors } from '@/theme';

import { DrawingCanvas } from './DrawingCanvas';
import { fitted } from './strokes';
import type { Annotation } from './useAnnotation';

interface Props {
  index: number;
  /** The room there is for it. */
  room: { width: number; height: number };
  annotation: Annotation;
}

/** A page of the document with what is drawn on it. */
export function PdfAnnotatePage({ index, room, annotation }: Props) {
  const { document, drawings, brush, drawing, draw } = annotation;
  const page = document.pages[index];
  const shown = fitted(page, room);
  return (
    <View style={[styles.page, shown]}>
      <PdfPage uri={document.uri} page={index} style={StyleSheet.absoluteFill} />
      <DrawingCanvas
        page={page}
        shown={shown}
        strokes={drawings[index] ?? []}
        brush={drawing ? brush : undefined}
        onChange={change => draw(index, change)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignSelf: 'center', backgroundColor: AppColors.white, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.23)' },
});
