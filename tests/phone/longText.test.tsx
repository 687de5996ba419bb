import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { ReadMoreText } from '@/components/texts/ReadMoreText';

test.each([
  [7, 'large', 400, false],
  [8, 'small', 120, true],
])('a text of %i lines in %s letters unfolds only where there is more', async (count, _, height, unfolds) => {
  let drawn!: ReactTestRenderer;
  await act(async () => void (drawn = create(<ReadMoreText longText="Thông báo" />)));
  const { onLayout, onTextLayout } = drawn.root.findByProps({ numberOfLines: 8 }).props;
  await act(async () => {
    onLayout?.({ nativeEvent: { layout: { height } } });
    onTextLayout?.({ nativeEvent: { lines: Array.from({ length: count }) } });
  });
  expect(JSON.stringify(drawn.toJSON()).includes('Xem thêm')).toBe(unfolds);
  await act(async () => drawn.unmount());
});
