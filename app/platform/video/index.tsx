import { useEventListener } from 'expo';
import { type PlayerError, useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { AppState, Image, type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';

export interface VideoHandle {
  /** In seconds; a tolerance lets the phone take the nearest picture it has at hand, which is quicker. */
  seek: (time: number, tolerance?: number) => void;
}

export interface VideoProps extends ViewProps {
  ref?: Ref<VideoHandle>;
  source: { uri: string };
  paused?: boolean;
  muted?: boolean;
  /** 0 to 1. */
  volume?: number;
  rate?: number;
  repeat?: boolean;
  resizeMode?: 'contain' | 'cover';
  /** Keeps playing while the phone shows something over the app, such as its control centre. */
  playWhenInactive?: boolean;
  playInBackground?: boolean;
  /** Shown until the video has loaded. */
  poster?: ImageSourcePropType;
  onLoad?: (video: { duration: number }) => void;
  /** The video has to wait for data, or goes on. */
  onLoading?: (loading: boolean) => void;
  /** Several times a second. */
  onProgress?: (report: { currentTime: number }) => void;
  onSeek?: () => void;
  onEnd?: () => void;
  onError?: (error: PlayerError) => void;
}

/**
 * News shows a dozen videos that hardly anybody watches: they stand still, or play by themselves without sound.
 * Only so many seconds of them are loaded in advance, where the phone's own choice is up to a minute.
 */
const UNWATCHED = { preferredForwardBufferDuration: 5 };

function useMayPlay(whenInactive: boolean, inBackground: boolean) {
  const [state, setState] = useState(AppState.currentState);
  useEffect(() => {
    const listener = AppState.addEventListener('change', setState);
    return () => listener.remove();
  }, []);
  if (state === 'background') return inBackground;
  return state !== 'inactive' || whenInactive || inBackground;
}

/** A video without controls of its own. */
// The library's player would take another video for one that has loaded already.
export const Video = (props: VideoProps) => <OneVideo key={props.source.uri} {...props} />;

function OneVideo({
  ref,
  source,
  paused = false,
  muted = false,
  volume = 1,
  rate = 1,
  repeat = false,
  resizeMode = 'contain',
  playWhenInactive = false,
  playInBackground = false,
  poster,
  onLoad,
  onLoading,
  onProgress,
  onSeek,
  onEnd,
  onError,
  style,
  ...rest
}: VideoProps) {
  const player = useVideoPlayer(source);
  const [loaded, setLoaded] = useState<typeof player>();
  const playing = useMayPlay(playWhenInactive, playInBackground) && !paused;
  const reports = onProgress != null;

  const follow = ({ status, error }: { status: VideoPlayerStatus; error?: PlayerError }) => {
    onLoading?.(status === 'loading');
    if (status === 'error') onError?.(error ?? { message: '' });
    if (status !== 'readyToPlay' || loaded === player) return;
    setLoaded(player);
    onLoad?.({ duration: Number.isFinite(player.duration) ? player.duration : 0 });
  };
  useEventListener(player, 'statusChange', follow);
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.({ currentTime }));
  useEventListener(player, 'playToEnd', () => onEnd?.());

  // The video has begun to load before there was a listener.
  const start = useEffectEvent(() =>
    follow({ status: player.status === 'idle' ? 'loading' : player.status }),
  );
  useEffect(() => start(), [player]);

  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    player.volume = volume;
    if (playInBackground) player.staysActiveInBackground = true;
  }, [player, repeat, muted, volume, playInBackground]);
  useEffect(() => {
    // Setting the speed starts even a paused video on an iPhone.
    if (player.playbackRate !== rate) player.playbackRate = rate;
    player.bufferOptions = playing && !muted ? {} : UNWATCHED;
    if (playing) player.play();
    else player.pause();
  }, [player, playing, muted, rate]);

  // Ended in a layout effect, which comes before the player is released.
  const seeking = useRef<ReturnType<typeof setInterval>>(undefined);
  useLayoutEffect(() => () => clearInterval(seeking.current), [player]);
  useLayoutEffect(() => {
    if (!reports) return;
    player.timeUpdateEventInterval = 0.25;
    return () => {
      player.timeUpdateEventInterval = 0;
    };
  }, [player, reports]);

  const seeked = useRef(onSeek);
  useEffect(() => {
    seeked.current = onSeek;
  });
  useImperativeHandle(
    ref,
    () => ({
      seek: (time, tolerance = 0) => {
        player.seekTolerance = { toleranceBefore: tolerance, toleranceAfter: tolerance };
        player.currentTime = time;
        // The player doesn't report when it has reached the position, only whether it is waiting for data.
        clearInterval(seeking.current);
        seeking.current = setInterval(() => {
          if (player.status === 'loading') return;
          clearInterval(seeking.current);
          seeked.current?.();
        }, 100);
      },
    }),
    [player],
  );

  return (
    <View style={style} {...rest}>
      <VideoView
        player={player}
        style={styles.fill}
        contentFit={resizeMode}
        nativeControls={false}
        playsInline
        // The other kind of surface on Android neither fades nor moves with the view it lies in.
        surfaceType="textureView"
      />
      {poster && loaded !== player && <Image source={poster} style={styles.fill} resizeMode="center" />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
});
