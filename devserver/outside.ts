import type { ServerResponse } from 'node:http';
import { toBuffer } from 'qrcode';

import { setClock } from './clock';
import { answered, type Handler, type Routes, sendPage } from './http';

/** A line of text in a photo with its words, in the format of the text recognition. */
function block(text: string, top: number) {
  let left = 40;
  const elements = text.split(' ').map(word => {
    const frame = { left, top, width: 22 * word.length, height: 44 };
    left += frame.width + 18;
    return { text: word, frame };
  });
  return { text, frame: { left: 40, top, width: left - 58, height: 44 }, lines: [{ elements }] };
}

/** Placeholder for an external page that the app links to. */
const page =
  (title: string, text: string): Handler =>
  ({ response }) =>
    sendPage(response, title, `<p>${text}`);
const download = page('Tải QELOffice', 'Bản cài đặt mới nhất của ứng dụng nằm ở đây.');

/** Simulates services outside the company, such as push messages and mail, and has switches for tests. */
export class Outside {
  switches = {
    /** Field `updating` of the cloud document: true shows the maintenance screen. */
    maintenance: false,
    /** Label of the JavaScript bundle for over-the-air updates; `undefined` if there is none. */
    bundle: undefined as string | undefined,
    lowestBuild: 1,
    storeVersion: '1.0.0',
    /** Public IP address of the phones' network. By default it is the company's. */
    address: '203.0.113.7',
  };
  /** Text that phones recognize in photos. */
  private photoText = '';
  private mails: { to: string; subject: string; text: string }[] = [];
  private topics = new Map<string, Set<string>>();
  private streams = new Map<string, Set<ServerResponse>>();

  /** Called for every push message; the notifications' area adds it to people's lists. */
  onPush: (topic: string, title: string, body: string, payload: object) => void = () => {};

  mail(to: string, subject: string, text: string) {
    this.mails.push({ to, subject, text });
  }

  /** Sends a push message to every phone that listens to the topic. */
  push(topic: string, title: string, body: string, payload: object) {
    this.onPush(topic, title, body, payload);
    const message = { notification: { title, body }, data: { data: JSON.stringify(payload) } };
    for (const [device, topics] of this.topics) if (topics.has(topic)) this.emit(`push ${device}`, message);
  }

  private emit(stream: string, data: unknown) {
    for (const response of this.streams.get(stream) ?? [])
      response.write(`data: ${JSON.stringify(data)}\n\n`);
  }

  private listen(stream: string, response: ServerResponse) {
    const listeners = this.streams.get(stream) ?? new Set();
    this.streams.set(stream, listeners.add(response));
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-cache' });
    response.write(':\n\n');
    response.on('close', () => listeners.delete(response));
    return answered;
  }

  private topicsOf(device: string) {
    if (!this.topics.has(device)) this.topics.set(device, new Set());
    return this.topics.get(device)!;
  }

  routes: Routes = {
    'GET /outside/maintenance': ({ response }) => {
      this.listen('maintenance', response);
      this.emit('maintenance', { updating: this.switches.maintenance });
      return answered;
    },
    'GET /outside/bundle': () => ({ label: this.switches.bundle }),
    'GET /outside/store': () => ({ version: this.switches.storeVersion }),
    'GET /download': download,
    'GET /download/:platform': download,
    'GET /support': page('Hỗ trợ phần mềm', 'Trang của nhóm hỗ trợ QELOffice.'),
    'GET /support/chat': page('Hỗ trợ phần mềm', 'Trò chuyện với nhóm hỗ trợ QELOffice.'),
    'GET /download/ios.json': () => ({ iosBuild: this.switches.lowestBuild }),
    'GET /outside/push': ({ query, response }) => this.listen(`push ${query.device}`, response),
    'GET /outside/topics': ({ query }) => [...this.topicsOf(query.device)],
    'PUT /outside/topics': ({ query }) => void this.topicsOf(query.device).add(query.topic),
    'DELETE /outside/topics': ({ query }) => void this.topicsOf(query.device).delete(query.topic),
    /** Returns a text as a QR code. */
    'GET /qr-chart': async ({ query, response }) => {
      const [width] = (query.chs ?? '').split('x').map(Number);
      response.writeHead(200, { 'content-type': 'image/png' });
      response.end(await toBuffer(query.chl, { width: width || 40, margin: 0 }));
      return answered;
    },
    'GET /ip': ({ response }) => {
      response.end(`${this.switches.address}\n`);
      return answered;
    },

    'GET /outside/photo-text': () => ({
      text: this.photoText,
      blocks: this.photoText
        .split('\n')
        .filter(Boolean)
        .map((text, line) => block(text, 40 + 70 * line)),
    }),

    // For automated and manual tests.
    'PUT /outside/switches': ({ body }) => {
      Object.assign(this.switches, body);
      this.emit('maintenance', { updating: this.switches.maintenance });
    },
    'PUT /outside/clock': ({ body }) => setClock(body.time),
    'PUT /outside/photo-text': ({ body }) => void (this.photoText = body.text),
    'GET /outside/mailbox': ({ query }) => this.mails.filter(({ to }) => to === query.to),
    'POST /outside/push': ({ body }) => this.push(body.topic, body.title, body.body, body.data ?? {}),
  };
}
