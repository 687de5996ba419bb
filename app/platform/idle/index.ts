// Safari has no idle time to offer.
const hasIdleTime = typeof requestIdleCallback === 'function';

/**
 * For an effect that can wait: runs it when the phone has nothing better to do, such as drawing the first screen,
 * but within three seconds. Gives the way to end it, as effects do.
 */
export function whenIdle(effect: () => (() => void) | void): () => void {
  let end: (() => void) | void;
  const begin = () => {
    end = effect();
  };
  const waiting = hasIdleTime ? requestIdleCallback(begin, { timeout: 3000 }) : setTimeout(begin, 100);
  return () => {
    if (hasIdleTime) cancelIdleCallback(waiting as number);
    else clearTimeout(waiting);
    end?.();
  };
}
