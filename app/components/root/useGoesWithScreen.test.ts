import { heldHook } from '../../../tests/heldHook';
import { useGoesWithScreen } from './useGoesWithScreen';

const mockListeners = new Set<() => void>();
jest.mock('@/navigation/currentRoute', () => ({
  onNavigated: (listener: () => void) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));
const goOn = () => mockListeners.forEach(listener => listener());

test('keeps a message while its own screen closes, and closes it with the screen below it', () => {
  jest.useFakeTimers();
  const hide = jest.fn();
  const notice = heldHook(useGoesWithScreen, {} as object | null, hide);
  jest.advanceTimersByTime(200);
  goOn();
  expect(hide).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  goOn();
  expect(hide).toHaveBeenCalledTimes(1);
  notice.again(null, hide);
  goOn();
  expect(hide).toHaveBeenCalledTimes(1);
});
