import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { updateAuthState } from '@/features/account/auth/actions';
import { AppStore } from '@/store/AppStore';

import { downloadFile } from './downloadFile';
import { normalizeError } from './normalizeError';

// The implementation for phones: unlike browsers, it must itself keep the access token from other servers.
jest.mock('@/platform/fetchFile', () => jest.requireActual('../platform/fetchFile/index.ts'));

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

const asked: string[] = [];

/** Starts a server and records who has sent which access token; `answer` writes the response. */
async function listen(host: string, port: number, answer: Answer) {
  const server = createServer((request, response) => {
    const { method, headers } = request;
    asked.push(`${method} ${host}: ${headers.authorization ?? 'nobody'}`);
    answer(request, response);
  });
  await new Promise<void>(resolve => server.listen(port, resolve));
  closers.push(
    () => server.closeAllConnections(),
    () => server.close(),
  );
  return `http://localhost:${(server.address() as AddressInfo).port}/`;
}

const closers: (() => void)[] = [];
const ours = EnvConfig.API_REPORT;
let elsewhere = '';

beforeAll(async () => {
  URL.createObjectURL = () => 'blob:made';
  URL.revokeObjectURL = () => {};
  await startFeatures();
  AppStore.dispatch(updateAuthState({ token: 'mine' }));
  elsewhere = await listen('elsewhere', 0, (_, response) => response.end('from elsewhere'));
  const refusal = '{"code":"X_1","message":"Chưa có số liệu"}';
  const answers: Record<string, [status: number, headers: Record<string, string>, content: string]> = {
    moved: [302, { location: `${elsewhere}file` }, ''],
    refused: [400, {}, refusal],
    refusedPolitely: [200, { 'content-type': 'application/json' }, refusal],
    wifi: [200, { 'content-type': 'text/html' }, '<html>'],
    empty: [200, {}, ''],
  };
  await listen('ours', Number(new URL(ours).port), ({ url }, response) => {
    const [status, headers, content] = answers[url!.split('/').at(-1)!] ?? [200, {}, 'content'];
    response.writeHead(status, headers).end(content);
  });
});
beforeEach(() => asked.splice(0));
afterAll(() => closers.forEach(close => close()));

test('a file comes with a clean name and the type of its extension', async () => {
  const file = await downloadFile(`${ours}a`, 'bao_cao/Tháng 12.xls', {
    method: 'POST',
    body: { thang: 12 },
  });
  expect(file).toEqual({ uri: 'blob:made', name: 'Tháng 12.xls', type: 'application/vnd.ms-excel' });
  expect(asked).toEqual(['POST ours: JWT mine']);
});

test('sends the access token only to our own servers, even after a redirect', async () => {
  await downloadFile(`${elsewhere}a`, 'a.pdf');
  await downloadFile(`${ours}moved`, 'a.pdf');
  expect(asked).toEqual(['GET elsewhere: nobody', 'GET ours: JWT mine', 'GET elsewhere: nobody']);
});

test.each([
  ['refused', { code: 'X_1', message: 'Chưa có số liệu' }],
  ['refusedPolitely', { code: 'X_1', message: 'Chưa có số liệu' }],
  ['empty', { message: 'Tệp trống' }],
  ['wifi', { message: 'Network Error' }],
])('what is no file is a failure: %s', async (path, failure) => {
  expect(await downloadFile(ours + path, 'a.pdf').catch(normalizeError)).toMatchObject(failure);
});

test('reports an unreachable server in the same way as for requests', async () => {
  const gone = downloadFile('http://localhost:1/a', 'a.pdf');
  expect(await gone.catch(normalizeError)).toMatchObject({ code: 0, message: 'Network Error' });
});

test('a file that the back end gives no sound address for isn’t there', async () => {
  expect(await downloadFile('39', 'a.pdf').catch(normalizeError)).toMatchObject({
    message: 'Không tìm thấy tệp',
  });
});
