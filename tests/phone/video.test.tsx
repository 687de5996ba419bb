/*
 * Renders the real `Video` on top of a mocked `expo-video` and checks what the player and `onLoad`
 * see when props change. Both tests use the one `mockPlayer` object, so its state carries over:
 * the second test counts on `duration` still being 12 when it starts.
 */
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

const { Video } = jest.requireActual<typeof import('@/platform/video')>('@/platform/video');

/** Mock of the iPhone's player, which starts to play when its speed is set. */
const mockPlayer = {
  status: 'readyToPlay',
  duration: 12,
  isPlaying: false,
  speed: 1,
  bufferOptions: {},
  get playbackRate() {
    return this.speed;
  },
  set playbackRate(speed) {
    this.speed = speed;
    this.isPlaying = true;
  },
  play() {
    this.isPlaying = true;
  },
  pause() {
    this.isPlaying = false;
  },
  addListener: () => ({ remove: () => {} }),
};
// Jest moves this call above the declarations and allows it to refer to outer variables only if
// their names start with `mock`. The player is read when the hook is called, so it exists by then.
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

test('keeps a paused video paused when its sound or speed changes', async () => {
  let screen!: ReactTestRenderer;
  const video = (props: object) => <Video source={{ uri: 'https://files/a.mp4' }} {...props} />;
  await act(async () => {
    screen = create(video({ paused: true }));
  });
  // A `rate` of 2 may set the mock playing, yet it has to end up paused.
  for (const props of [{ muted: true }, { volume: 0.5 }, { rate: 2 }]) {
    await act(async () => screen.update(video({ paused: true, ...props })));
    expect(mockPlayer).toMatchObject({
      isPlaying: false,
      bufferOptions: { preferredForwardBufferDuration: 5 },
    });
  }
  await act(async () => screen.update(video({ rate: 2, muted: true })));
  expect(mockPlayer).toMatchObject({ isPlaying: true, bufferOptions: { preferredForwardBufferDuration: 5 } });
  await act(async () => screen.update(video({ rate: 2 })));
  expect(mockPlayer).toMatchObject({ isPlaying: true, speed: 2 });
  // `toMatchObject` would accept leftover options here, as an empty object matches any other.
  expect(mockPlayer.bufferOptions).toEqual({});
  await act(async () => screen.unmount());
});

test('reports the length of a video that replaces another one', async () => {
  const onLoad = jest.fn();
  let screen!: ReactTestRenderer;
  const video = (uri: string) => <Video source={{ uri }} onLoad={onLoad} />;
  await act(async () => {
    screen = create(video('https://files/a.mp4'));
  });
  mockPlayer.duration = 30;
  await act(async () => screen.update(video('https://files/b.mp4')));
  expect(onLoad.mock.calls).toEqual([[{ duration: 12 }], [{ duration: 30 }]]);
  await act(async () => screen.unmount());
});
