import { NavigationRouteContext } from '@react-navigation/native';
import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Image, Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { PortalHost } from '@/components/layers/Portal';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import { updateAuthState } from '@/features/account/auth/actions';
import { AuthSlice } from '@/features/account/auth/slice';
import { useKeptPhotoNotice } from '@/features/main/home/useKeptPhotoNotice';
import { dialogs } from '@/notices/dialogs';
import { codeInPhoto } from '@/platform/camera';
import { chooseDocuments, chooseVideos, photoOf } from '@/platform/filePicker';
import { pickFor } from '@/platform/filePicker/interrupted';
import { photosToCome } from '@/platform/filePicker/making';
import { redraw } from '@/platform/filePicker/redraw';
import { lastingUri, presentUri } from '@/platform/keptFiles';
import { clearPrivateFiles } from '@/platform/privateFiles';
import { TIMEOUT } from '@/services/timeouts';
import { AppStore, startStore } from '@/store/AppStore';

jest.mock('@/platform/filePicker/redraw', () => ({ redraw: jest.fn() }));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(async () => ({ canceled: true, assets: null })),
  launchImageLibraryAsync: jest.fn(),
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  VideoExportPreset: {},
}));
jest.mock('expo-camera', () => ({
  scanFromURLAsync: async () => [{ data: 'qel.vn', raw: 'https://qel.vn/a?id=5' }],
}));

test('reads a code in a photo whole, even if Android shortens it', async () => {
  expect(await codeInPhoto('file:///a.jpg')).toBe('https://qel.vn/a?id=5');
});

test('crops a photo where its frame is, however large the photo is', async () => {
  // Android reports half the size for large pictures.
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, tell: (width: number, height: number) => void) =>
      tell(1500, 2000)) as typeof Image.getSize);
  jest.mocked(redraw).mockResolvedValue({ uri: 'file:///drawn.jpg', width: 3000, height: 4000, size: 1 });
  const photo = await photoOf({ uri: 'file:///taken.jpg' }, { side: 4000 });
  const cropped = jest.fn();
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(
      <>
        <PhotoCropper photo={photo} onCropped={cropped} onCancel={() => {}} />
        <PortalHost />
      </>,
    );
  });
  const find = (props: object) => drawn.root.findAllByProps(props, { deep: false })[0].props;
  const room = drawn.root
    .findAll(({ type, props }) => (type as unknown) === 'View' && props.onLayout)
    .at(-1)!;
  await act(async () => room.props.onLayout({ nativeEvent: { layout: { width: 400, height: 600 } } }));
  await act(async () => find({ label: 'Xong' }).onPress());
  expect(redraw).toHaveBeenLastCalledWith(
    'file:///drawn.jpg',
    expect.objectContaining({ region: { left: 0, top: 0, width: 3000, height: 4000 } }),
  );
  expect(cropped).toHaveBeenCalledWith(expect.objectContaining({ width: 3000, height: 4000 }));
  await act(async () => drawn.unmount());
});

test('a photo taken while the phone closed the app is announced on the home page, and offered where it was asked for', async () => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  folder.create();
  const [before, taken, empty] = ['before', 'taken', 'empty'].map(name => new File(folder, `${name}.jpeg`));
  before.writeSync('photo');
  jest.mocked(redraw).mockResolvedValue({ uri: 'file:///drawn.jpg', width: 30, height: 40, size: 1 });
  startStore([AuthSlice]);
  const signIn = (maNS: string) =>
    AppStore.dispatch(
      updateAuthState({ user: { maNS }, tokenObj: { refreshToken: '' }, withoutStore: true }),
    );
  // The mock file system's clock counts its writes.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(before.lastModified! + 1);
  const target = { user: 'QEL000001', record: '["Form",["1"]]', screen: 'Phiếu ra cổng' };
  void pickFor(target, () => new Promise(() => {}));
  clock.mockRestore();
  taken.writeSync('photo');
  empty.create();
  const picked = jest.fn();
  let sources!: ReturnType<typeof usePhotoSources>;
  function Field() {
    sources = usePhotoSources({ held: 0, limit: 1, onPicked: picked });
    return null;
  }
  function Home() {
    useKeptPhotoNotice();
    return null;
  }
  const tell = jest.spyOn(dialogs, 'tell').mockResolvedValue(true);
  const openHome = () => act(async () => void create(<Home />));
  const open = async (id: number) => {
    const screen = (
      <NavigationRouteContext key={id} value={{ key: 'form', name: 'Form', params: { id } }}>
        <Field />
      </NavigationRouteContext>
    );
    await act(async () => void create(screen));
    return sources.entries.find(({ text }) => text === 'Lấy lại ảnh vừa chụp');
  };
  signIn('QEL000002');
  await openHome();
  expect(tell).not.toHaveBeenCalled();
  expect(await open(1)).toBeUndefined();
  signIn('QEL000001');
  for (let times = 0; times < 2; times++) await openHome();
  expect(tell).toHaveBeenCalledTimes(1);
  expect(tell).toHaveBeenCalledWith(expect.anything(), expect.stringContaining('“Phiếu ra cổng”'));
  expect(await open(2)).toBeUndefined();
  expect(await open(1)).toBeDefined();
  const otherField = sources;
  expect(await open(1)).toBeDefined();
  // A button that opens the camera directly asks before it uses the restored photo, which may show another
  // garment. It asks again as long as there is no photo, and no other field does after that.
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true).mockResolvedValueOnce(false);
  for (let times = 0; times < 2; times++) await act(async () => sources.openCamera());
  expect(ask).toHaveBeenCalledTimes(2);
  expect(launchCameraAsync).toHaveBeenCalledTimes(1);
  await act(async () => otherField.openCamera());
  expect(ask).toHaveBeenCalledTimes(2);
  expect(launchCameraAsync).toHaveBeenCalledTimes(2);
  ask.mockRestore();
  tell.mockRestore();
  expect(redraw).toHaveBeenCalledWith(taken.uri, expect.anything());
  expect(picked).toHaveBeenCalledWith([expect.objectContaining({ uri: 'file:///drawn.jpg' })]);
  expect(await open(1)).toBeUndefined();
});

test('keeps the small photo outside the cache, which the phone may empty, and deletes the whole one', async () => {
  const [whole, small] = ['whole.jpeg', 'small.jpg'].map(name => new File(Paths.cache, name));
  for (const file of [whole, small]) file.writeSync('photo');
  jest.mocked(redraw).mockResolvedValue({ uri: small.uri, width: 30, height: 40, size: 1 });
  const { uri } = await photoOf({ uri: whole.uri });
  expect(uri).toContain(Paths.document.uri);
  expect(new File(uri).exists).toBe(true);
  expect(whole.exists).toBe(false);
  await clearPrivateFiles();
  expect(new File(uri).exists).toBe(false);
});

test('waits for a video that is still loading, unless the user sends the form without it', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  let end = (_: ImagePickerResult) => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(resolve => (end = resolve)));
  const came = jest.fn();
  const pick = () => {
    void chooseVideos(1).then(came);
    return photosToCome()!.then(() => came('all'));
  };
  const all = pick();
  await jest.advanceTimersByTimeAsync(2.5 * TIMEOUT);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(came).not.toHaveBeenCalled();
  end({ canceled: true, assets: null });
  await jest.advanceTimersByTimeAsync(1);
  await all;
  expect(came.mock.calls).toEqual([[[]], ['all']]);

  ask.mockResolvedValue(true);
  const without = pick();
  await jest.advanceTimersByTimeAsync(TIMEOUT + 1);
  await without;
  expect(photosToCome()).toBeUndefined();
  jest.useRealTimers();
});

test('keeps the name and content of a picked document, and its extension where Android copies it', async () => {
  const picked = new File(Paths.cache, 'picked');
  picked.writeSync('report');
  const assets = [{ uri: picked.uri, name: 'Báo cáo.pdf', lastModified: 1 }];
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets });
  const [file] = await chooseDocuments();
  const isAndroid = Platform.OS === 'android';
  expect(getDocumentAsync).toHaveBeenCalledWith(
    expect.objectContaining({ copyToCacheDirectory: !isAndroid }),
  );
  expect(file.name).toBe('Báo cáo.pdf');
  if (isAndroid) expect(file.uri).toMatch(/\.pdf$/);
  expect(new File(file.uri).textSync()).toBe('report');
});

test('finds a saved file after an update has moved the app’s folders', () => {
  const folder = jest.spyOn(Paths, 'cache', 'get').mockReturnValue(new Directory('file:///before/'));
  const written = lastingUri('file:///before/a.jpg');
  folder.mockReturnValue(new Directory('file:///now/'));
  expect(presentUri(written)).toBe('file:///now/a.jpg');
  expect(presentUri(lastingUri('https://a/b.jpg'))).toBe('https://a/b.jpg');
});
