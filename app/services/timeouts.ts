import { NoAnswer } from './normalizeError';

/** A request that hangs would lock the app behind its loading sign; photos on a poor network need long. */
export const TIMEOUT = 60_000;
export const LONG_TIMEOUT = 5 * 60_000;

/**
 * An answer that takes longer than these milliseconds counts as none, and is given up by `abandoned`. It ends then in any
 * case: phones have reads that never do.
 */
export async function inTime<R>(
  answer: Promise<R>,
  longest: number,
  abandoned?: AbortController,
): Promise<R> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      abandoned?.abort();
      reject(new NoAnswer());
    }, longest);
  });
  try {
    return await Promise.race([answer, late]);
  } finally {
    clearTimeout(timer);
  }
}
