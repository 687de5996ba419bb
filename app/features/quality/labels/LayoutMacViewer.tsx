/*
 * Opens a photo in a full-screen layer and lets the user zoom it, read its text and switch between
 * a checked sample and its label. `LayoutMacViewer` derives its visibility from `fileMedia` and
 * holds no state; the inner `Viewer` keeps the choices made with the buttons. These choices select
 * one shot, which is then drawn either as plain text or as a photo with an overlay. The plain text
 * comes from block 0, which holds the whole text, while the overlay draws the blocks after it.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalLayer } from '@/components/layers/ModalLayer';
import { SharpImage } from '@/components/media/SharpImage';
import { useTurning } from '@/components/media/useTurning';
import { ZoomableView } from '@/components/media/ZoomableView';
import { AppColors, font, scaleSize, screenWidth } from '@/theme';

import { ResponseRenderer } from './ResponseRenderer';
import type { LayoutMacCheck, LayoutMacShot } from './types';

/**
 * Accepts a plain shot as well as a check. Within this module the name hides TypeScript's built-in
 * `Record`.
 */
type Record = LayoutMacShot & Partial<Pick<LayoutMacCheck, 'fileMediaLayout'>>;

interface Props {
  /** The viewer is open while this is set. */
  fileMedia: Record | null;
  /**
   * Gets null, the value that closes the viewer, so a state setter for `fileMedia` can be passed
   * directly.
   */
  onClose: (media: null) => void;
}

/** A photo over the whole screen with the texts found on it; of a checked label also the sample, with its marks. */
export function LayoutMacViewer({ fileMedia, onClose }: Props) {
  // A shot without an image address leaves the layer closed, even though `fileMedia` is set.
  const open = !!fileMedia?.image.uri;
  useTurning(open);
  const close = () => onClose(null);
  return (
    <ModalLayer visible={open} fade dim={0} onBack={close} label="Chữ trên mác" style={styles.layer}>
      {fileMedia && <Viewer given={fileMedia} onClose={close} />}
    </ModalLayer>
  );
}

/**
 * Exists only while `fileMedia` is set, so after closing with null the next photo starts with the
 * three choices below at their defaults. Going straight from one photo to another would keep them.
 */
function Viewer({ given, onClose }: { given: Record; onClose: () => void }) {
  const { top, left } = useSafeAreaInsets();
  const [showsLabel, setShowsLabel] = useState(false);
  const [hideBackground, setHideBackground] = useState(true);
  // The two zoom views have different keys, so a switch between text and photo mounts a new one
  // instead of carrying the zoom over. Changing between sample and label keeps the key.
  const [asText, setAsText] = useState(false);
  const label = given.fileMediaLayout;
  // Falls back to the given shot if there is no label, for example when a plain shot follows a
  // check while `showsLabel` is still true.
  const shown = showsLabel && label ? label : given;
  return (
    <View style={styles.viewer}>
      {asText ? (
        <ZoomableView key="text" minZoom={0.5} maxZoom={30} panBoundaryPadding={50}>
          <Text style={styles.text}>{shown.text?.blocks[0]?.text}</Text>
        </ZoomableView>
      ) : (
        <ZoomableView key="photo" minZoom={0.5} maxZoom={30} panBoundaryPadding={50}>
          <Photo {...shown} hideBackground={hideBackground} />
        </ZoomableView>
      )}
      <View style={[styles.buttons, { top: top + scaleSize(10), left: left + scaleSize(10) }]}>
        <Pill label="Đóng" color={AppColors.deepGrey} onPress={onClose} />
        <Pill label="Ẩn/hiện nền" onPress={() => setHideBackground(!hideBackground)} />
        <Pill
          label={asText ? 'Xem ảnh' : 'Xem chữ'}
          color={AppColors.red}
          onPress={() => setAsText(!asText)}
        />
        {label && (
          <Pill
            label={showsLabel ? 'Xem mẫu' : 'Xem mác'}
            color={AppColors.secondary}
            onPress={() => setShowsLabel(!showsLabel)}
          />
        )}
      </View>
    </View>
  );
}

/** Android can't draw images of more than 100 MB, at 4 bytes per pixel. */
const MOST_PIXELS = 20_000_000;

/**
 * The overlay's rectangles are in pixels of the original photo, hence the scale: a photo 4000
 * pixels wide, laid out at 400, gives 0.1. The aspect ratio keeps the same factor valid for the
 * height. A photo of 5000 x 4000 has exactly `MOST_PIXELS` and is still drawn unscaled; a larger
 * one is scaled.
 */
function Photo({ image, text, hideBackground }: LayoutMacShot & { hideBackground: boolean }) {
  // The screen width serves until `onLayout` reports the real one, after which the overlay is
  // placed anew.
  const [width, setWidth] = useState(screenWidth);
  return (
    <View
      style={{ aspectRatio: image.width / image.height }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SharpImage
        source={{ uri: image.uri }}
        resizeMethod={image.width * image.height <= MOST_PIXELS ? 'none' : 'scale'}
        accessible
        aria-label="Ảnh"
      />
      {text && (
        <ResponseRenderer response={text} scale={width / image.width} hideBackground={hideBackground} />
      )}
    </View>
  );
}

interface PillProps {
  label: string;
  color?: string;
  onPress: () => void;
}

const Pill = ({ label, color = AppColors.orangeMVA, onPress }: PillProps) => (
  <TouchableOpacity
    style={[styles.pill, { backgroundColor: color }]}
    onPress={onPress}
    hitSlop={{ top: 8, bottom: 8 }}
    role="button"
    aria-label={label}
  >
    <Text style={styles.pillText}>{label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  layer: { backgroundColor: AppColors.black },
  viewer: { flex: 1 },
  text: {
    ...font(16, 'regular', AppColors.white),
    lineHeight: scaleSize(26),
    padding: scaleSize(20),
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8), position: 'absolute' },
  pill: {
    borderRadius: scaleSize(30),
    justifyContent: 'center',
    minHeight: scaleSize(36),
    paddingHorizontal: scaleSize(12),
  },
  pillText: font(14, 'regular', AppColors.white),
});
