import type { AxiosResponse } from 'axios';

import { told } from '@/store/sound';

import { Failure } from './normalizeError';

/** For endpoints that refuse with a good status: their message is "SUCCESS", or says why not. */
export async function saidDone(asked: Promise<AxiosResponse<unknown>>) {
  const reply = await told({ message: '' }, asked);
  const { message } = reply.data;
  if (message.toUpperCase() !== 'SUCCESS')
    throw new Failure('Không thành công', message || 'Máy chủ không cho biết lý do');
  return reply;
}
