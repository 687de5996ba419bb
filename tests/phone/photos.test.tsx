import { Image } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { PortalHost } from '@/components/layers/Portal';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { photoOf } from '@/platform/filePicker';
import { redraw } from '@/platform/filePicker/redraw';

jest.mock('@/platform/filePicker/redraw', () => ({ redraw: jest.fn() }));

test('a photo is cut where its frame stands, however large it is', async () => {
  // Android tells the half of large pictures.
  jest.spyOn(Image, 'getSize').mockResolvedValue({ width: 1500, height: 2000 });
  jest.mocked(redraw).mockResolvedValue({ uri: 'file:///drawn.jpg', width: 3000, height: 4000, size: 1 });
  const photo = await photoOf({ uri: 'file:///taken.jpg', width: 3000, height: 4000 }, { side: 4000 });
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
