import { ServerUnreachableError } from './normalizeError';

/**
 * In milliseconds. A request that hangs would otherwise lock the app behind its loading indicator. Photos on a
 * poor network need the longer limit.
 */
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
 * Rejects if the response takes longer than `longest`, in milliseconds, and aborts its request by `abandoned`.
 * Some reads on phones never end, so it doesn't wait for them. A function that takes `onProgress` may take
 * longer, as long as it keeps calling that.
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
