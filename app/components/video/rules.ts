/** Keeps a handle on its bar. */
export const within = (place: number, width: number) => Math.min(Math.max(place, 0), width);

export const placeOfTime = (time: number, duration: number, width: number) =>
  duration > 0 ? within((time / duration) * width, width) : 0;

export const timeOfPlace = (place: number, duration: number, width: number) =>
  width > 0 ? (within(place, width) / width) * duration : 0;

export const volumeOfPlace = (place: number, width: number) => within(place, width) / width;

/**
 * Whether the finger has moved far enough for the picture to follow: by at least `step` milliseconds of the
 * video.
 */
export const scrubsTo = (time: number, { currentTime, duration, step }: Scrub) =>
  step > 0 && time < duration && Math.abs(time - currentTime) * 1000 >= step;

interface Scrub {
  currentTime: number;
  duration: number;
  step: number;
}

/** "mm:ss"; minutes go on counting after an hour. */
export function clock(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds));
  return [whole / 60, whole % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');
}

export const timerText = (currentTime: number, duration: number, showTimeRemaining: boolean) =>
  showTimeRemaining ? `-${clock(Math.ceil(duration - currentTime))}` : clock(currentTime);
