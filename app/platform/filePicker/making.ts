import { dialogs } from '@/notices/dialogs';
import { TIMEOUT, withTimeout } from '@/services/timeouts';

/**
 * What the user has picked, until the app has the files. The picker closes before that: an iPhone may first
 * fetch a photo from the cloud, or make a video smaller.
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
    // Gives the forms time to take the files that have just arrived.
    await new Promise<void>(resolve => setTimeout(resolve));
  }
}

/**
 * Returns undefined if no files are on their way. Otherwise resolves when all have arrived, or when the user
 * chooses to go on without them, which is offered every minute.
 */
export const photosToCome = (): Promise<void> | undefined => (making.size ? waitForAll() : undefined);
