import { ServerUnreachableError } from './normalizeError';

/** A request that hangs would lock the app behind its loading sign; photos on a poor network need long. */
export const TIMEOUT = 60_000;
export const LONG_TIMEOUT = 5 * 60_000;

/** Calls `end` once nothing has restarted the timer for that long. */
export function idleTimer(end: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  const restart = (longest: number) => {
    stop();
    timer = setTimeout(end, longest);
  };
  return { restart, stop };
}

/**
 * An answer that takes longer than these milliseconds counts as none, and is given up by `abandoned`. It ends then in any
 * case: phones have reads that never do. Whatever takes `onProgress` may take longer, as long as it calls that.
 */
export async function withTimeout<R>(
  answer: Promise<R> | ((onProgress: () => void) => Promise<R>),
  longest: number,
  abandoned?: AbortController,
): Promise<R> {
  let giveUp = () => {};
  const late = new Promise<never>((_, reject) => {
    giveUp = () => {
      abandoned?.abort();
      reject(new ServerUnreachableError());
    };
  });
  const timer = idleTimer(giveUp);
  timer.restart(longest);
  try {
    const result = typeof answer === 'function' ? answer(() => timer.restart(longest)) : answer;
    return await Promise.race([result, late]);
  } finally {
    timer.stop();
  }
}
