import type { AxiosResponse } from 'axios';

import { Failure } from './normalizeError';
import { responseAs } from './response/responseAs';

/** For endpoints that report errors with status 200: `refusalOf` finds the error in the response. */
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

/** For endpoints whose response has the message "SUCCESS", or else the reason for the failure. */
export const requireSuccess = (asked: Promise<AxiosResponse<unknown>>) =>
  throwIfRefused(
    responseAs({ message: '' }, asked),
    ({ message }) => message.toUpperCase() !== 'SUCCESS' && notDone(message),
  );
