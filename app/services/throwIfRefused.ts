import type { AxiosResponse } from 'axios';

import { Failure } from './normalizeError';
import { responseAs } from './response/responseAs';

/** For endpoints that refuse with a good status: `refusalOf` finds that in the reply. */
export async function throwIfRefused<T>(
  asked: Promise<AxiosResponse<T>>,
  refusalOf: (reply: T) => Failure | undefined | false,
) {
  const reply = await asked;
  const refusal = refusalOf(reply.data);
  if (refusal) throw refusal;
  return reply;
}

export const notDone = (why: string) =>
  new Failure('Không thành công', why || 'Vui lòng thử lại hoặc liên hệ bộ phận IT.');

/** For those whose message is "SUCCESS", or says why not. */
export const requireSuccess = (asked: Promise<AxiosResponse<unknown>>) =>
  throwIfRefused(
    responseAs({ message: '' }, asked),
    ({ message }) => message.toUpperCase() !== 'SUCCESS' && notDone(message),
  );
