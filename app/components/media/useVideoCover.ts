import { useCallback, useSyncExternalStore } from 'react';

import { readVideoCover, type VideoCover } from '@/platform/videoCover';

/** Milliseconds that a video has to be in view before its cover is read: fast scrolling reads none. */
const REST = 500;

const covers = new Map<string, VideoCover>();
let waiting: { uri: string; show: () => void }[] = [];
let reading = false;

/** Reads one cover at a time, starting with the video that came into view last, as the user is looking at that. */
async function readNext() {
  const uri = waiting.at(-1)?.uri;
  if (reading || uri === undefined) return;
  reading = true;
  try {
    covers.set(uri, await readVideoCover(uri));
  } catch {
    // It is tried again when the video comes into view again.
  }
  reading = false;
  const asked = waiting.filter(other => other.uri === uri);
  waiting = waiting.filter(other => other.uri !== uri);
  asked.forEach(({ show }) => show());
  void readNext();
}

/** The first picture of a video, once it is there. */
export function useVideoCover(uri: string): VideoCover | undefined {
  const subscribe = useCallback(
    (show: () => void) => {
      if (covers.has(uri)) return () => {};
      const asking = { uri, show };
      const timer = setTimeout(() => {
        waiting.push(asking);
        void readNext();
      }, REST);
      return () => {
        clearTimeout(timer);
        waiting = waiting.filter(other => other !== asking);
      };
    },
    [uri],
  );
  return useSyncExternalStore(subscribe, () => covers.get(uri));
}
