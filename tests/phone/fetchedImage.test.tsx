import { Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { FetchedImage } from '@/components/media/FetchedImage';

const failure = (status: number) =>
  Platform.OS === 'ios'
    ? { error: 'Failed', responseCode: status }
    : { error: `Unexpected HTTP code Response{protocol=h2, code=${status}, message=, url=https://files/a}` };

test('requests a picture again after a server error, but only minutes later if the server doesn’t have it', async () => {
  jest.useFakeTimers();
  const onError = jest.fn();
  const show = async (uri: string) => {
    let screen!: ReactTestRenderer;
    await act(async () => {
      screen = create(<FetchedImage source={{ uri }} onError={onError} />);
    });
    return screen;
  };
  const image = (screen: ReactTestRenderer) => screen.root.findAll(({ props }) => 'onError' in props).at(-1)!;
  const fail = async (screen: ReactTestRenderer, status: number) => {
    await act(async () => image(screen).props.onError({ nativeEvent: failure(status) }));
    await act(async () => jest.advanceTimersByTime(60_000));
  };
  const busy = await show('https://files/busy.jpg');
  await fail(busy, 502);
  expect(image(busy).props.source).toEqual({ uri: 'https://files/busy.jpg' });
  await fail(await show('https://files/none.jpg'), 404);
  onError.mockClear();
  const again = await show('https://files/none.jpg');
  expect(image(again).props.source).toBeUndefined();
  // The screen learns at once that the picture is missing.
  expect(onError).toHaveBeenCalled();
  jest.advanceTimersByTime(300_000);
  expect(image(await show('https://files/none.jpg')).props.source).toBeDefined();
  jest.useRealTimers();
});
