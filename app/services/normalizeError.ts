import type { AxiosError } from 'axios';

import { EnvConfig } from '@/config/EnvConfig';

export interface NormalizedError {
  code: number | string;
  message: string;
  data?: any;
}

/** An error with a code of its own, such as one that the back end reports with status 200. */
export class Failure extends Error {
  constructor(
    readonly code: number | string,
    message: string,
    /** Whether a change may have been saved in spite of this error: see `isUnconfirmed`. */
    readonly unconfirmed = false,
  ) {
    super(message);
  }
}

/** The request hasn't reached the back end, so nothing was saved. */
export class ServerUnreachableError extends Failure {
  constructor() {
    super(0, 'Network Error');
  }
}

/** Replaces axios's own `isAxiosError`, whose code isn't loaded yet when the app starts. */
const isAxiosError = (failure: any): failure is AxiosError<any> => failure?.isAxiosError === true;

/** Neither the back end nor the app's own rules have refused something: the code, or the phone, has failed. */
export const isProgramError = (failure: unknown) => !isAxiosError(failure) && !(failure instanceof Failure);

/** Errors with a text for developers. All others are written for the user. */
const FOR_DEVELOPERS = ['TypeError', 'RangeError', 'ReferenceError'];

const text = (value: unknown) => (typeof value === 'string' && value.trim() ? value : undefined);

/** A field of a refusal, where the installation's back end has it: "message", or "error.message". */
export const refusalField = (body: unknown, field: keyof typeof EnvConfig.REFUSAL): any =>
  EnvConfig.REFUSAL[field].split('.').reduce((held: any, name) => held?.[name], body);

/** Turns anything a worker catches into the one shape in which failures travel through the app. */
export function normalizeError(failure: unknown): NormalizedError {
  if (isNetworkError(failure)) failure = new ServerUnreachableError();
  if (isAxiosError(failure)) {
    const response = failure.response!;
    const { data } = response;
    return {
      code: refusalField(data, 'code') ?? response.status,
      message:
        text(refusalField(data, 'message')) ??
        // A successful response that doesn't have the expected content.
        (response.status < 400
          ? 'Phản hồi của máy chủ không đúng. Vui lòng thử lại.'
          : `Máy chủ đang gặp lỗi (${response.status}). Vui lòng thử lại sau.`),
      data: refusalField(data, 'data'),
    };
  }
  if (failure instanceof Failure) return { code: failure.code, message: failure.message };
  const { name, message } = (failure ?? {}) as { name?: string; message?: unknown };
  const told = FOR_DEVELOPERS.includes(name ?? '') ? undefined : (text(message) ?? text(failure));
  return { code: 500, message: told ?? 'Đã có lỗi xảy ra. Vui lòng thử lại.' };
}

/** No server has responded. A change may have been saved all the same. */
export const isNetworkError = (failure: unknown) =>
  failure instanceof ServerUnreachableError || (isAxiosError(failure) && !failure.response);

/**
 * Whether the back end has rejected the request for good. After a server error, an expired sign-in or too many
 * requests, another attempt can succeed.
 */
export function isPermanentError(failure: unknown) {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}

/**
 * Whether a failed change may have been saved all the same, as the response was lost or the server had an
 * error. False if the change was rejected or has never left the phone.
 */
export function isUnconfirmed(failure: unknown) {
  if (failure instanceof Failure) return failure.unconfirmed;
  if (!isAxiosError(failure)) return true;
  const status = failure.response?.status ?? 500;
  const { method, changes } = (failure.config ?? {}) as { method?: string; changes?: boolean };
  return (method !== 'get' || changes === true) && (status === 408 || status >= 500);
}
