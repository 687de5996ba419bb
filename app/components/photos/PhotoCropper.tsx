import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { dialogs } from '@/notices/dialogs';
import { type CroppedPhoto, cropPhoto, type PickedFile, type Region, turnPhoto } from '@/platform/filePicker';
import { AppColors, font, scaleSize } from '@/theme';

import { ButtonBar } from '../buttons/ButtonBar';
import { useDrag } from '../hooks/useDrag';
import { ModalLayer } from '../layers/ModalLayer';
import { LoadingOverlay } from '../screens/LoadingOverlay';
import { dragged, firstFrame, fitted, type Frame, type Grip, gripAt, regionOf } from './cropFrame';

interface Size {
  width: number;
  height: number;
}

interface Props {
  /** Photo to crop; without one the cropper is closed. */
  photo: PickedFile | undefined;
  /** Size of the result in pixels, if it has to match an earlier picture. */
  size?: Size;
  /** JPEG quality, 0 to 1; lower for photos that are uploaded as they are. */
  quality?: number;
  /**
   * The cropper stays open until this has resolved, and then as long as there is a `photo`, so that the user
   * can try again.
   */
  onCropped: (photo: CroppedPhoto) => void | Promise<void>;
  onCancel: () => void;
}

/** A photo over the whole screen, with a frame that fingers draw around what is to be kept. */
export const PhotoCropper = ({ photo, ...rest }: Props) => (
  <ModalLayer visible={!!photo} onBack={rest.onCancel} dim={0} label="Cắt ảnh" style={styles.layer}>
    {photo && <Cropper photo={photo} {...rest} />}
  </ModalLayer>
);

function Cropper({ photo: given, size, quality, onCropped, onCancel }: Props & { photo: PickedFile }) {
  const insets = useSafeAreaInsets();
  const [photo, setPhoto] = useState(given);
  // The size comes with the photo: on Android, React Native reports only half the size of large pictures.
  const pixels = { width: photo.width!, height: photo.height! };
  const [room, setRoom] = useState<Size>();
  const [moved, setMoved] = useState<Frame>();
  const [busy, setBusy] = useState(false);
  const held = useRef<{ frame: Frame; grip: Grip }>(undefined);

  const shown = room && fitted(pixels, room);
  const frame = moved ?? (shown && firstFrame(shown, size));
  const drag = useDrag({
    onStart: (x, y) => {
      if (frame) held.current = { frame, grip: gripAt(frame, x - MARGIN, y - MARGIN) };
    },
    onMove: (dx, dy) => {
      if (held.current && shown) setMoved(dragged(held.current.frame, held.current.grip, dx, dy, shown));
    },
  });

  const change = async (what: string, make: () => Promise<void>) => {
    if (busy) return;
    setBusy(true);
    try {
      await make();
    } catch {
      void dialogs.tell('', `Không ${what} được ảnh, hãy thử lại!`, 'error');
    }
    setBusy(false);
  };
  const turn = () =>
    change('xoay', async () => {
      setPhoto(await turnPhoto(photo));
      setMoved(undefined);
    });
  const cut = (region: Region) =>
    change('cắt', async () => onCropped(await cropPhoto(photo, region, size, quality)));

  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <Text style={styles.hint}>Kéo khung quanh phần cần giữ</Text>
      <View style={styles.room}>
        <View
          style={StyleSheet.absoluteFill}
          onLayout={({ nativeEvent: { layout } }) =>
            setRoom({ width: layout.width - 2 * MARGIN, height: layout.height - 2 * MARGIN })
          }
        />
        {frame && shown && (
          <View style={styles.touch} {...drag} aria-label="Khung cắt ảnh">
            <View style={shown} pointerEvents="none">
              <Image source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} resizeMethod="resize" />
              <FrameLines frame={frame} />
            </View>
          </View>
        )}
      </View>
      <View style={{ paddingBottom: insets.bottom, backgroundColor: AppColors.white }}>
        <ButtonBar
          buttons={[
            { label: 'Hủy', role: 'other', onPress: onCancel },
            { label: 'Xoay', role: 'other', disabled: busy, onPress: () => void turn() },
            {
              label: 'Xong',
              disabled: !frame || busy,
              onPress: () => frame && shown && void cut(regionOf(frame, shown, pixels)),
            },
          ]}
        />
      </View>
      <LoadingOverlay show={!frame || busy} noOverlay spinner />
    </View>
  );
}

const corners = [
  { left: -3, top: -3, borderLeftWidth: 5, borderTopWidth: 5 },
  { right: -3, top: -3, borderRightWidth: 5, borderTopWidth: 5 },
  { left: -3, bottom: -3, borderLeftWidth: 5, borderBottomWidth: 5 },
  { right: -3, bottom: -3, borderRightWidth: 5, borderBottomWidth: 5 },
];

/** Darkens the part that is cut off. The lines at the thirds help the user to straighten the photo. */
function FrameLines({ frame: { left, top, right, bottom } }: { frame: Frame }) {
  const height = bottom - top;
  const cutAway = [
    { left: 0, right: 0, top: 0, height: top },
    { left: 0, right: 0, top: bottom, bottom: 0 },
    { left: 0, width: left, top, height },
    { left: right, right: 0, top, height },
  ];
  return (
    <>
      {cutAway.map((band, index) => (
        <View key={index} style={[styles.dark, band]} />
      ))}
      <View style={[styles.frame, { left, top, width: right - left, height }]}>
        <View style={[styles.line, styles.upright]} />
        <View style={[styles.line, styles.level]} />
        {corners.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
    </>
  );
}

/** Space around the photo, so that a finger can get hold of its corners. */
const MARGIN = scaleSize(24);

const styles = StyleSheet.create({
  layer: { backgroundColor: AppColors.black },
  page: { flex: 1 },
  hint: { ...font(14, 'regular', AppColors.white), paddingTop: scaleSize(14), textAlign: 'center' },
  room: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  touch: { padding: MARGIN },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.6)', position: 'absolute' },
  frame: { borderColor: AppColors.white, borderWidth: 1, position: 'absolute' },
  line: { borderColor: 'rgba(255, 255, 255, 0.5)', position: 'absolute' },
  upright: { borderLeftWidth: 1, borderRightWidth: 1, height: '100%', left: '33.3%', width: '33.4%' },
  level: { borderBottomWidth: 1, borderTopWidth: 1, height: '33.4%', top: '33.3%', width: '100%' },
  corner: { borderColor: AppColors.white, height: scaleSize(20), position: 'absolute', width: scaleSize(20) },
});
