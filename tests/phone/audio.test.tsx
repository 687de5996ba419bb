import type { AudioStatus } from 'expo-audio';

import { AppGlobals } from '@/notices/AppGlobals';
import type { AudioReport } from '@/platform/audio';

const { openAudio } = jest.requireActual<typeof import('@/platform/audio')>('@/platform/audio');

const mockPlayer = {
  addListener: jest.fn((_event: string, _listener: (status: Partial<AudioStatus>) => void) => ({
    remove: () => {},
  })),
  seekTo: jest.fn(async () => {}),
  isBuffering: false,
  playing: false,
  play: () => {},
  pause: jest.fn(),
  remove: () => {},
  release: jest.fn(),
};
jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockPlayer, setAudioModeAsync: async () => {} }));

test('seeks only once a sound has loaded, as an iPhone would close the app otherwise', async () => {
  const onReport = jest.fn<void, [AudioReport]>();
  const audio = openAudio('https://files/a.mp3', onReport);
  const [[, tell]] = mockPlayer.addListener.mock.calls;
  const heardAt = (status: Partial<AudioStatus>) => {
    tell(status);
    return onReport.mock.lastCall![0].currentTime;
  };
  audio.seek(30);
  audio.seek(61);
  expect(heardAt({ isLoaded: false, currentTime: 0 })).toBe(61);
  expect(mockPlayer.seekTo).not.toHaveBeenCalled();
  expect(heardAt({ isLoaded: true, currentTime: 0 })).toBe(61);
  expect(mockPlayer.seekTo.mock.calls).toEqual([[61, 0, 0]]);
  await Promise.resolve();
  expect(heardAt({ isLoaded: true, currentTime: 62 })).toBe(62);

  audio.seek(5);
  expect(mockPlayer.seekTo).toHaveBeenLastCalledWith(5, 0, 0);
  audio.release();
  expect(mockPlayer.release).toHaveBeenCalledTimes(1);
});

test('plays no sound during a phone call, tells the user, and doesn’t start it later', () => {
  jest.useFakeTimers();
  const showToast = jest.spyOn(AppGlobals, 'showToast').mockReturnValue();
  const onReport = jest.fn<void, [AudioReport]>();
  const { play } = openAudio('https://files/a.mp3', onReport);
  const playFor = (state: Partial<typeof mockPlayer>) => {
    mockPlayer.pause.mockClear();
    Object.assign(mockPlayer, state);
    play();
    jest.advanceTimersByTime(10_000);
  };
  playFor({ playing: true });
  playFor({ playing: false, isBuffering: true });
  expect(showToast).not.toHaveBeenCalled();
  playFor({ isBuffering: false });
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(onReport).toHaveBeenLastCalledWith(expect.objectContaining({ playing: false, failed: false }));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
