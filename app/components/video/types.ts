import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { VideoProps } from '@/platform/video';

export interface VideoPlayerHandle {
  playThisVideo: (play: boolean) => void;
}

type OfVideo =
  | 'source'
  | 'paused'
  | 'muted'
  | 'volume'
  | 'rate'
  | 'repeat'
  | 'resizeMode'
  | 'playWhenInactive'
  | 'playInBackground'
  | 'poster'
  | 'pointerEvents'
  | 'style'
  | 'onProgress'
  | 'onEnd'
  | 'onError';

/** `paused`, `muted`, `volume` and `resizeMode` say how it starts; its controls change them. */
export interface PlayerProps extends Pick<VideoProps, OfVideo> {
  ref?: Ref<VideoPlayerHandle>;
  title?: string;
  /** Turns the phone on its side for full screen, and upright again after it. */
  useLandscape?: boolean;
  isFullScreen?: boolean;
  toggleResizeModeOnFullscreen?: boolean;
  showOnStart?: boolean;
  /** Milliseconds until the controls hide by themselves: 15000 unless told otherwise. */
  controlTimeout?: number;
  controlAnimationTiming?: number;
  doubleTapTime?: number;
  tapAnywhereToPause?: boolean;
  /** Step in milliseconds by which the picture follows a drag along the seek bar; without it, it waits for the end. */
  scrubbing?: number;
  seekColor?: string;
  disableBack?: boolean;
  disableVolume?: boolean;
  disableFullscreen?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  disablePlayPause?: boolean;
  videoStyle?: StyleProp<ViewStyle>;
  onBack?: () => void;
  onEnterFullscreen?: () => void;
  onExitFullscreen?: () => void;
  onShowControls?: () => void;
  onHideControls?: () => void;
  onPlay?: () => void;
  onPause?: () => void;
}
