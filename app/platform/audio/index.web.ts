/*
 * Plays a sound through the browser's audio element and answers each of its events with a full
 * report of the element's current state.
 */
import type { Audio, AudioReport } from '.';

const EVENTS = ['loadedmetadata', 'timeupdate', 'play', 'pause', 'ended', 'error'];

export function openAudio(uri: string, onReport: (report: AudioReport) => void): Audio {
  const player = new window.Audio(uri);
  // `duration` is NaN until the metadata has loaded, and is then reported as 0.
  const report = () =>
    onReport({
      duration: Number.isFinite(player.duration) ? player.duration : 0,
      currentTime: player.currentTime,
      playing: !player.paused,
      ended: player.ended,
      failed: player.error !== null,
    });
  EVENTS.forEach(event => player.addEventListener(event, report));
  return {
    // What keeps it from playing is reported as an event.
    play: () => void player.play().catch(() => {}),
    pause: () => player.pause(),
    seek: seconds => {
      player.currentTime = seconds;
    },
    release: () => {
      // Comes first, so that the pause and the removed source aren't reported.
      EVENTS.forEach(event => player.removeEventListener(event, report));
      player.pause();
      player.removeAttribute('src');
      // Makes the browser let go of the old source.
      player.load();
    },
  };
}
