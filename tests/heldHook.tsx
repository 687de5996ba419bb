import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { AppStore } from '@/store/AppStore';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IS_REACT_NATIVE_TEST_ENVIRONMENT: true });

const inUse = new Set<() => void>();
afterEach(() => inUse.forEach(leave => leave()));

/**
 * Keeps a hook mounted until `leave()` or the end of the test. `now()` returns its current result, `again()`
 * re-renders it with other arguments.
 */
export function heldHook<Given extends unknown[], T>(use: (...given: Given) => T, ...first: Given) {
  let held: T;
  let drawn: ReactTestRenderer | undefined;
  function Holder({ given }: { given: Given }) {
    held = use(...given);
    return null;
  }
  const draw = (...given: Given) =>
    act(() => {
      const holder = (
        <Provider store={AppStore}>
          <Holder given={given} />
        </Provider>
      );
      if (drawn) drawn.update(holder);
      else drawn = create(holder);
    });
  const leave = () => {
    inUse.delete(leave);
    act(() => drawn!.unmount());
  };
  draw(...first);
  inUse.add(leave);
  return { now: () => held, again: draw, leave };
}
