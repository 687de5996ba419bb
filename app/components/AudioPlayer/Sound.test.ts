import type { AudioReport } from '@/platform/audio';

import { Sound } from './Sound';

const mockAudio = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), release: jest.fn() };
let mockReport: (report: AudioReport) => void;
jest.mock('@/platform/audio', () => ({
  openAudio: (_uri: string, onReport: typeof mockReport) => {
    mockReport = onReport;
    return mockAudio;
  },
}));

test('a sound goes back to its start half a second after its end, and on from where it is sought', () => {
  jest.useFakeTimers();
  const sound = new Sound();
  sound.open('http://may.chu/tin.wav');
  sound.play();
  mockReport({ duration: 75.4, currentTime: 61.9, ended: false });
  expect(sound.getState()).toEqual({ paused: false, totalLength: 75, currentPosition: 61 });

  sound.pause();
  sound.seek(12.6);
  expect(mockAudio.seek).toHaveBeenLastCalledWith(13);
  expect(sound.getState()).toMatchObject({ paused: false, currentPosition: 13 });

  mockReport({ duration: 75.4, currentTime: 75.4, ended: true });
  expect(mockAudio.seek).toHaveBeenLastCalledWith(0);
  expect(sound.getState().paused).toBe(false);
  jest.advanceTimersByTime(500);
  expect(sound.getState()).toMatchObject({ paused: true, currentPosition: 0 });
  jest.useRealTimers();
});
