import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import type { PageSize } from '@/platform/pdf';
import { AppColors, scaleSize } from '@/theme';

import { openSample } from './actions';
import { BrushBar } from './BrushBar';
import type { OpenedPdf } from './types';
import { type Annotation, useAnnotation } from './useAnnotation';

interface Props {
  /** Draws the pages into the room there is. */
  children: (annotation: Annotation, room: PageSize) => ReactNode;
}

/** A document to draw on, and to save with what was drawn. */
export function AnnotateScreen({ children }: Props) {
  const document = useFetch(openSample, { reloads: false });
  return (
    <FeatureScreen title="Báo cáo">
      {document.data ? (
        <Board document={document.data}>{children}</Board>
      ) : (
        <FetchedScroll dataSource={document}>{() => null}</FetchedScroll>
      )}
    </FeatureScreen>
  );
}

function Board({ document, children }: Props & { document: OpenedPdf }) {
  const annotation = useAnnotation(document);
  const [room, setRoom] = useState<PageSize>();
  const { drawing, setDrawing, brush, setBrush, current, draw, undo } = annotation;
  const navigation = useNavigation();
  // A stroke from the edge would leave the screen, and the drawings with it.
  useEffect(() => navigation.setOptions({ gestureEnabled: !drawing }), [navigation, drawing]);
  return (
    <>
      <View style={styles.pages} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        {room && children(annotation, room)}
        <TouchableOpacity
          style={styles.toggle}
          onPress={() => setDrawing(!drawing)}
          role="button"
          aria-label={drawing ? 'Vẽ xong' : 'Vẽ'}
        >
          <Icon name={drawing ? 'checkmark' : 'pencil'} size={scaleSize(22)} color={AppColors.secondary2} />
        </TouchableOpacity>
      </View>
      {drawing ? (
        <BrushBar brush={brush} onChange={setBrush} onUndo={undo} onClear={() => draw(current, () => [])} />
      ) : (
        <ButtonBar buttons={[{ label: 'Save', onPress: annotation.save }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pages: { backgroundColor: AppColors.black, flex: 1 },
  toggle: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.primary,
    borderRadius: scaleSize(22),
    borderWidth: 1,
    height: scaleSize(44),
    justifyContent: 'center',
    position: 'absolute',
    right: 10,
    top: 10,
    width: scaleSize(44),
  },
});
