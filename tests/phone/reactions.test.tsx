import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { useHeldFinger } from '@/components/reactions/heldFinger';
import { ReactionComponent } from '@/components/reactions/ReactionComponent';

test('the posts stand still from a long press until the finger that chooses a reaction is lifted', async () => {
  let isHeld: boolean | undefined;
  const List = () => {
    isHeld = useHeldFinger();
    return <ReactionComponent yourEmoji={0} onSelectedEmoji={async () => {}} />;
  };
  let list!: ReactTestRenderer;
  await act(async () => {
    list = create(<List />);
  });
  const tell = (handler: string) =>
    act(async () => list.root.findAll(({ props }) => props[handler])[0].props[handler]());
  expect(isHeld).toBe(false);
  await tell('onLongPress');
  expect(isHeld).toBe(true);
  await tell('onTouchEnd');
  expect(isHeld).toBe(false);
  await act(async () => list.unmount());
}, 120_000);
