import type { AudioReport } from '@/platform/audio';

import { pauseSounds, Sound } from './Sound';

const mockAudio = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), release: jest.fn() };
let mockReport: (report: AudioReport) => void;
jest.mock('@/platform/audio', () => ({
  openAudio: (_uri: string, onReport: typeof mockReport) => {
    mockReport = onReport;
    return mockAudio;
  },
}));

const report = (changed: Partial<AudioReport>) =>
  mockReport({ duration: 75.4, currentTime: 0, playing: true, ended: false, failed: false, ...changed });

const playing = () => {
  const sound = new Sound();
  sound.open('http://may.chu/tin.wav');
  sound.play();
  report({ currentTime: 61.9 });
  return sound;
};

test('continues a sound from where the user has moved it, and rewinds it half a second after its end', () => {
  jest.useFakeTimers();
  const sound = playing();
  expect(sound.getState()).toEqual({ paused: false, totalLength: 75, currentPosition: 61 });

  sound.seek(12.6);
  expect(mockAudio.seek).toHaveBeenLastCalledWith(13);
  expect(sound.getState()).toMatchObject({ paused: false, currentPosition: 13 });

  report({ currentTime: 75.4, ended: true });
  expect(mockAudio.seek).toHaveBeenLastCalledWith(0);
  report({ playing: false });
  expect(sound.getState()).toMatchObject({ paused: false, currentPosition: 13 });
  jest.advanceTimersByTime(500);
  expect(sound.getState()).toMatchObject({ paused: true, currentPosition: 0 });
  jest.useRealTimers();
});

test('shows on a sound’s button whether it is playing, and that it isn’t during a call or a video', () => {
  const sound = playing();
  report({ currentTime: 62, playing: false });
  expect(sound.getState()).toMatchObject({ paused: true, currentPosition: 61 });
  report({ currentTime: 62 });
  expect(sound.getState()).toMatchObject({ paused: false, currentPosition: 62 });
  // `playing` is undefined while the sound is buffering: it isn't paused then.
  report({ currentTime: 62, playing: undefined });
  expect(sound.getState().paused).toBe(false);
  pauseSounds();
  expect(mockAudio.pause).toHaveBeenCalled();
  expect(sound.getState().paused).toBe(true);
  mockAudio.play.mockImplementationOnce(() => report({ playing: false }));
  sound.play();
  expect(sound.getState().paused).toBe(true);
});

test('resumes a sound at the same position after the network was lost', () => {
  const sound = playing();
  report({ currentTime: 0, failed: true });
  expect(sound.getState().paused).toBe(true);
  expect(sound.isOpen).toBe(false);
  sound.open('http://may.chu/tin.wav');
  expect(mockAudio.seek).toHaveBeenLastCalledWith(61);
});
