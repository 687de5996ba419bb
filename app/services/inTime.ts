import { NoAnswer } from './normalizeError';

/** An answer that takes longer than these milliseconds counts as none. */
export async function inTime<R>(answer: Promise<R>, longest: number): Promise<R> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new NoAnswer()), longest);
  });
  try {
    return await Promise.race([answer, late]);
  } finally {
    clearTimeout(timer);
  }
}
