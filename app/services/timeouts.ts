import { NoAnswer } from './normalizeError';

/** A request that hangs would lock the app behind its loading sign; photos on a poor network need long. */
export const TIMEOUT = 60_000;
export const LONG_TIMEOUT = 5 * 60_000;

/** Gives up by `abandoned` what takes longer than it may. It ends then in any case: phones have reads that never do. */
export async function inTime<T>(
  limit: number,
  abandoned: AbortController,
  run: () => Promise<T>,
): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      abandoned.abort();
      reject(new NoAnswer());
    }, limit);
  });
  return Promise.race([run(), late]).finally(() => clearTimeout(timer));
}
