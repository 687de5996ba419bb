import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '@/platform/device';
import { AppColors, font, scaleSize } from '@/theme';

import { ModalLayer } from '../layers/ModalLayer';
import { useInFront } from '../layers/openLayers';
import { LoadingOverlay } from '../screens/LoadingOverlay';
import { useTurning } from './useTurning';

// Most viewers are never opened: this code loads with the first picture and the first video.
const loadPlayer = async () => (await import('../video/VideoPlayerCustom')).VideoPlayerCustom;
const loadPictures = async () => (await import('./PicturePages')).PicturePages;

export interface FileMedia {
  uri: string;
  /** "video", or any other text for a picture. */
  type?: string;
  /** Called after a long press on a picture. */
  onLongPress?: () => void;
}

interface Props {
  /** Closed when null or without an address. */
  fileMedia: FileMedia | null;
  /** Files that include `fileMedia`: the user can swipe to their other pictures. */
  among?: readonly FileMedia[];
  onClose: (media: null) => void;
}

/** Paths on the phone come with and without their scheme. */
export const addressOf = (uri: string) => (/^[a-z][a-z\d+.-]*:/i.test(uri) ? uri : `file://${uri}`);

/** Pictures or a video over the whole screen, which turns with the phone. */
export function MediaViewer({ fileMedia, among = [], onClose }: Props) {
  const close = () => onClose(null);
  useTurning(!!fileMedia?.uri);
  return (
    <ViewerLayer visible={!!fileMedia?.uri} onClose={close}>
      {fileMedia && <Media key={fileMedia.uri} shown={fileMedia} among={among} onBack={close} />}
    </ViewerLayer>
  );
}

interface LayerProps {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** The black layer over the whole screen on which pictures and videos are looked at, with its way out. */
function ViewerLayer({ visible, onClose, children }: LayerProps) {
  const insets = useSafeAreaInsets();
  const top = Math.max(insets.top, scaleSize(device.platform === 'ios' ? 42 : 20));
  // Closes when another screen comes to the front: a video would play on, and the next screen could be turned
  // sideways.
  const inFront = useInFront();
  const leave = useEffectEvent(() => visible && onClose());
  useEffect(() => {
    if (!inFront) leave();
  }, [inFront]);
  return (
    <ModalLayer visible={visible} fade dim={0} onBack={onClose} label="Xem ảnh, video" style={styles.viewer}>
      {/* Moves the player's own bar below the close button. */}
      <SafeAreaInsetsContext value={{ ...insets, top: top + CLOSE_HEIGHT }}>
        <View style={styles.media}>{children}</View>
      </SafeAreaInsetsContext>
      <TouchableOpacity
        style={[styles.close, { top, left: insets.left + scaleSize(10) }]}
        onPress={onClose}
        role="button"
        aria-label="Đóng"
      >
        <Text style={styles.closeText}>Đóng</Text>
      </TouchableOpacity>
    </ModalLayer>
  );
}

interface MediaProps extends Required<Pick<Props, 'among'>> {
  shown: FileMedia;
  onBack: () => void;
}

function Media({ shown, among, onBack }: MediaProps) {
  // Keeps the pictures as they were on opening, as an upload can change their addresses meanwhile.
  const [{ pictures, first }] = useState(() => picturesAround(shown, among));
  return shown.type === 'video' ? (
    <Loaded load={loadPlayer} source={{ uri: shown.uri }} useLandscape onBack={onBack} />
  ) : (
    <Loaded load={loadPictures} pictures={pictures} first={first} />
  );
}

function picturesAround(shown: FileMedia, among: readonly FileMedia[]) {
  const others = among.filter(({ type }) => type !== 'video');
  const index = others.findIndex(({ uri }) => uri === shown.uri);
  const pictures = index < 0 ? [shown] : others;
  return {
    pictures: pictures.map(picture => ({ ...picture, uri: addressOf(picture.uri) })),
    first: Math.max(index, 0),
  };
}

/**
 * Not React's `lazy`: it delays the content after the loading indicator, and may render it several times before
 * it shows, each time loading another video.
 */
function Loaded<P extends object>({ load, ...props }: { load: () => Promise<ComponentType<P>> } & P) {
  const [Player, setPlayer] = useState<ComponentType<any>>();
  useEffect(() => void load().then(player => setPlayer(() => player)), [load]);
  return Player ? <Player {...props} /> : <LoadingOverlay show noOverlay spinner />;
}

const CLOSE_HEIGHT = scaleSize(34);

const styles = StyleSheet.create({
  viewer: { backgroundColor: AppColors.black },
  media: { flex: 1 },
  close: {
    backgroundColor: AppColors.deepGrey,
    borderRadius: 30,
    height: CLOSE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: scaleSize(14),
    position: 'absolute',
  },
  closeText: font(16, 'regular', AppColors.white),
});
