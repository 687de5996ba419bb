import { StyleSheet, Text, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { ZoomableView } from '@/components/media/ZoomableView';
import type { PageSize } from '@/platform/pdf';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AnnotateScreen } from '../AnnotateScreen';
import { PdfAnnotatePage } from '../PdfAnnotatePage';
import type { Annotation } from '../useAnnotation';

export default function PdfAnnotateScreen() {
  return (
    <AnnotateScreen>{(annotation, room) => <Pages annotation={annotation} room={room} />}</AnnotateScreen>
  );
}

/** One page at a time, which can be zoomed; while drawing, it is shown in full. */
function Pages({ annotation, room }: { annotation: Annotation; room: PageSize }) {
  const { document, drawing, current: index, setCurrent } = annotation;
  const page = <PdfAnnotatePage key={index} index={index} room={room} annotation={annotation} />;
  const turn = (by: number) =>
    setCurrent(held => Math.min(Math.max(held + by, 0), document.pages.length - 1));
  if (drawing) return <View style={styles.page}>{page}</View>;
  return (
    <>
      <ZoomableView key={index} maxZoom={30}>
        {page}
      </ZoomableView>
      <View style={styles.turner}>
        <ButtonAction iconName="chevron-back" iconSize={26} label="Trang trước" onPress={() => turn(-1)} />
        <Text style={styles.place}>
          Page {index + 1}/{document.pages.length}
        </Text>
        <ButtonAction iconName="chevron-forward" iconSize={26} label="Trang sau" onPress={() => turn(1)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  turner: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(22),
    bottom: scaleSize(10),
    flexDirection: 'row',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
    position: 'absolute',
  },
  place: AppTexts.onColour,
});
