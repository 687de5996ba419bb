import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { BigButton } from './BigButton';
import { PassButton } from './PassButton';
import { useIgnoredPress } from './useIgnoredPress';
import type { Results } from './useResults';

jest.mock('@/components/icons/Icon', () => ({ Icon: () => null }));

const Shown = ({ pass }: Pick<Results, 'pass'>) => (
  <PassButton results={{ pass } as Results} ignored={useIgnoredPress()} />
);

test('says that a press was ignored until the next one counts', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const pass = jest.fn<boolean, []>();
  let drawn!: ReactTestRenderer;
  await act(async () => void (drawn = create(<Shown pass={pass} />)));
  for (const counts of [true, false, false, true]) {
    pass.mockReturnValueOnce(counts);
    act(() => drawn.root.findByType(BigButton).props.onPress());
    expect(JSON.stringify(drawn.toJSON()).includes('Chưa tính thêm')).toBe(!counts);
  }
  await act(async () => drawn.unmount());
});
