import type { PropsWithChildren } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AlertCard } from '@/components/alerts/AlertCard';
import { dialogs } from '@/notices/dialogs';

import { GlobalAlertModal } from './GlobalAlertModal';

jest.mock('../layers/ModalLayer', () => ({
  ModalLayer: ({ children }: PropsWithChildren) => children,
}));

async function draw() {
  let drawn!: ReactTestRenderer;
  await act(async () => {
    drawn = create(<GlobalAlertModal />);
  });
  return drawn;
}

test('answers a question with no if Android destroys the app’s views, and then asks the next one', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const former = await draw();
  let first: Promise<boolean> | undefined;
  await act(async () => void (first = dialogs.ask('Duyệt?', '')));
  await act(async () => former.unmount());

  const present = await draw();
  let second: Promise<boolean> | undefined;
  await act(async () => void (second = dialogs.ask('Duyệt?', '')));
  act(() => present.root.findByType(AlertCard).props.confirm.onPress());
  expect(await Promise.all([first, second])).toEqual([false, true]);
});
