import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { VideoHandle } from '@/platform/video';

import { scrubsTo } from './rules';
import type { PlayerProps } from './types';

/** Playback state of the video, including drags along its seek bar. */
export function usePlayback(
  options: PlayerProps,
  /** A finger has come down on the seek bar, or has left it. */
  onHold: (held: boolean) => void,
) {
  const step = options.scrubbing ?? 0;
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(options.paused ?? false);
  const [currentTime, setCurrentTime] = useState(0);
  const [duration, setDuration] = useState(0);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  /** The time under the finger on the seek bar. */
  const [soughtTime, setSoughtTime] = useState<number>();
  const drag = useRef({ pausedBefore: false, scrubbing: false, released: false });
  const ended = useRef(false);

  const seek = (time: number, tolerance?: number) => {
    ended.current = false;
    setCurrentTime(time);
    video.current?.seek(time, tolerance);
  };

  const play = (playing: boolean) => {
    if (playing && ended.current) seek(0);
    setPaused(!playing);
    (playing ? options.onPlay : options.onPause)?.();
  };

  const end = () => {
    if (ended.current) return;
    if (!options.repeat) {
      ended.current = true;
      setPaused(true);
      setCurrentTime(duration);
    }
    options.onEnd?.();
  };

  const finishDrag = (time: number) => {
    setSoughtTime(undefined);
    onHold(false);
    seek(time);
    if (duration > 0 && time >= duration && !loading) {
      setPaused(true);
      end();
    } else {
      setPaused(drag.current.pausedBefore);
    }
  };

  /** Lets the picture follow the finger, one seek at a time. */
  const follow = (time: number) => {
    if (loading || drag.current.scrubbing || !scrubsTo(time, { currentTime, duration, step })) return;
    drag.current.scrubbing = true;
    seek(time, step / 1000);
  };
  const followOn = useEffectEvent(() => {
    if (soughtTime !== undefined && !drag.current.released) follow(soughtTime);
  });
  useEffect(() => {
    // The finger may have come to rest while the video was loading.
    if (!loading) followOn();
  }, [loading]);

  const seekBar = {
    onStart: (time: number) => {
      // The drag before may still be waiting for its last picture, with the video paused for it.
      const pausedBefore = soughtTime === undefined ? paused : drag.current.pausedBefore;
      drag.current = { pausedBefore, scrubbing: false, released: false };
      onHold(true);
      setSoughtTime(time);
      if (step > 0) setPaused(true);
    },
    onMove: (time: number) => {
      setSoughtTime(time);
      follow(time);
    },
    onEnd: (time: number) => {
      drag.current.released = true;
      setSoughtTime(time);
      if (!drag.current.scrubbing) finishDrag(time);
    },
  };

  const events = {
    onLoad: (loaded: { duration: number }) => setDuration(loaded.duration),
    onLoading: (waits: boolean) => {
      setLoading(waits);
      if (waits) setError(false);
    },
    onProgress: (report: { currentTime: number }) => {
      if (drag.current.scrubbing) return;
      setCurrentTime(report.currentTime);
      options.onProgress?.(report);
    },
    onSeek: () => {
      if (!drag.current.scrubbing) return;
      drag.current.scrubbing = false;
      if (soughtTime !== undefined) (drag.current.released ? finishDrag : follow)(soughtTime);
    },
    onEnd: end,
    onError: options.onError ?? (() => setError(true)),
  };

  const time = soughtTime ?? currentTime;
  return { video, paused, time, duration, loading, error, play, seekBar, events };
}
