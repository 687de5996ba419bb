import type { AxiosResponse } from 'axios';

import { told } from '@/store/told';

import { deedOfNow } from './deed';
import { Failure } from './normalizeError';

/**
 * For endpoints that refuse with a good status: `refusalOf` finds that in the reply. It wasn't done then, so the next try
 * is another one.
 */
export async function unlessRefused<T>(
  asked: Promise<AxiosResponse<T>>,
  refusalOf: (reply: T) => Failure | undefined | false,
) {
  const deed = deedOfNow();
  const reply = await asked;
  const refusal = refusalOf(reply.data);
  if (!refusal) return reply;
  deed.refused();
  throw refusal;
}

export const notDone = (why: string) =>
  new Failure('Không thành công', why || 'Máy chủ không cho biết lý do');

/** For those whose message is "SUCCESS", or says why not. */
export const saidDone = (asked: Promise<AxiosResponse<unknown>>) =>
  unlessRefused(
    told({ message: '' }, asked),
    ({ message }) => message.toUpperCase() !== 'SUCCESS' && notDone(message),
  );
