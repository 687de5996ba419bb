import { AxiosError, type AxiosResponse } from 'axios';
import { CANCEL } from 'redux-saga';

import { EnvConfig } from '@/config/EnvConfig';
import { beginTransfer } from '@/notices/transfers';
import { fetchFile } from '@/platform/fetchFile';
import type { OnProgress } from '@/platform/fetchFile/eachChunk';
import { saveReply, type StoredFile } from '@/platform/files';
import { privateFile } from '@/platform/privateFiles';
import { cleanFileName, typeOf } from '@/utils/fileTypes';

import { Failure, ServerUnreachableError } from './normalizeError';
import { authHeaders, withRenewal } from './request';
import { LONG_TIMEOUT, withTimeout } from './timeouts';

interface Options {
  method?: 'GET' | 'POST';
  /** Sent as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  /** MIME type for files whose name doesn't tell it. */
  unknownType?: string;
}

const { API_ENDPOINT, API_CBC, API_REPORT, IP_SERVER } = EnvConfig;

function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    throw new Error('Không tìm thấy tệp');
  }
}

/**
 * Whether the access token may be sent to this address. The digital office has a sign-in of its own, so it
 * isn't listed.
 */
const isOurs = (url: string) =>
  [API_ENDPOINT, API_CBC, API_REPORT, IP_SERVER].some(address => originOf(address) === originOf(url));

async function headersFor(url: string) {
  const { Authorization, ...plain } = await authHeaders();
  return isOurs(url) ? { ...plain, Authorization } : plain;
}

/** Phones report an unreachable server by different errors: replaces them with one. */
const heard = <T>(answer: Promise<T>): Promise<T> =>
  answer.catch(failure => {
    throw failure instanceof Failure ? failure : new ServerUnreachableError();
  });

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * Downloads a file as the signed-in user, for `openFile` or `shareFile`. Fails with the same errors as
 * `request`. In a worker bound with `latest`, a new download cancels the one before.
 */
export function downloadFile(
  url: string,
  name: string,
  { method = 'GET', body, headers, unknownType = 'application/octet-stream' }: Options = {},
): Promise<StoredFile> {
  const abandoned = new AbortController();
  const fileName = cleanFileName(name);
  const type = typeOf(fileName) ?? unknownType;

  const load = async (onProgress: OnProgress) => {
    const request = {
      method,
      headers: { ...(await headersFor(url)), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: abandoned.signal,
    };
    const reply = await heard(fetchFile(url, request));
    const contentType = reply.headers.get('content-type') ?? '';
    // Some servers report errors with status 200, as JSON.
    if (reply.status >= 400 || contentType.startsWith('application/json')) {
      const refusal = { status: reply.status, data: readJson(await heard(reply.text())) };
      throw new AxiosError(undefined, undefined, undefined, undefined, refusal as AxiosResponse);
    }
    // A wifi with a sign-in page of its own returns that page instead of the file.
    if (contentType.startsWith('text/html') && type !== 'text/html') throw new ServerUnreachableError();
    const saved = await heard(saveReply(reply, { name: fileName, type }, onProgress));
    if (!saved.size) throw new Error('Tệp trống');
    return saved.uri;
  };
  const loadInTime = async () => {
    const transfer = beginTransfer('download');
    const loadAll = (onProgress: () => void) => {
      const tell = (loaded: number, total: number) => {
        onProgress();
        transfer.tell(loaded, total);
      };
      // If another server rejects the request, renewing our sign-in doesn't help.
      return isOurs(url) ? withRenewal(() => load(tell)) : load(tell);
    };
    // Some reports take minutes to be made.
    return withTimeout(loadAll, LONG_TIMEOUT, abandoned).finally(transfer.end);
  };
  const stored = privateFile(fileName, loadInTime).then(uri => ({ uri, name: fileName, type }));
  return Object.assign(stored, { [CANCEL]: () => abandoned.abort() });
}
