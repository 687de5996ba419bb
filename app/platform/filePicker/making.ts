import { dialogs } from '@/notices/dialogs';
import { TIMEOUT, withTimeout } from '@/services/timeouts';

/**
 * What the user picks, until the app has it. A phone's picker closes before: an iPhone may fetch a photo from the cloud first,
 * and makes videos smaller.
 */
const making = new Set<Promise<unknown>>();

export function beingMade<T>(picked: Promise<T>): Promise<T> {
  making.add(picked);
  const end = () => making.delete(picked);
  picked.then(end, end);
  return picked;
}

/** The camera or a picker is open, or its files aren't ready yet. */
export const isPicking = () => making.size > 0;

const mayGoWithout = () =>
  dialogs.ask(
    'Tệp đã chọn chưa sẵn sàng',
    'Ảnh, video hoặc tệp vừa chọn vẫn đang được tải về máy. Bạn muốn chờ tiếp hay gửi mà không có tệp đó?',
    ['Gửi không kèm', 'Chờ tiếp'],
  );

async function waitForAll() {
  while (making.size) {
    const isLate = await withTimeout(Promise.allSettled(making), TIMEOUT).then(
      () => false,
      () => true,
    );
    if (isLate && making.size && (await mayGoWithout())) making.clear();
    // The forms take what has just come.
    await new Promise<void>(resolve => setTimeout(resolve));
  }
}

/**
 * Nothing where there is nothing to wait for; else resolves when all files are in the hands of who asked for them, or when
 * the user goes on without them, which is offered every minute.
 */
export const photosToCome = (): Promise<void> | undefined => (making.size ? waitForAll() : undefined);
