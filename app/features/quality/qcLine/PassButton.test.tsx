import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { BigButton } from './BigButton';
import { PassButton } from './PassButton';
import type { Results } from './useResults';

jest.mock('@/components/icons/Icon', () => ({ Icon: () => null }));

test('says that a press was ignored until the next one counts', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const pass = jest.fn<boolean, []>();
  let drawn!: ReactTestRenderer;
  await act(async () => void (drawn = create(<PassButton results={{ pass } as unknown as Results} />)));
  for (const counts of [true, false, false, true]) {
    pass.mockReturnValueOnce(counts);
    act(() => drawn.root.findByType(BigButton).props.onPress());
    expect(JSON.stringify(drawn.toJSON()).includes('chưa tính')).toBe(!counts);
  }
  await act(async () => drawn.unmount());
});
