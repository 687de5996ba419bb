import { device } from '../device';
import { mockServiceUrl, onMockServiceEvent } from '../mockServices';
import type { PushMessage } from './types';

/** The mock back end simulates the messaging service, the page itself shows the notifications. */
export const getPushToken = async () => `token-${await device.getUniqueId()}`;

export const requestPushPermission = async () => true;

let changes: Promise<unknown> = Promise.resolve();

/** One after another, as phones do it: a sign-out's last one must not undo the next sign-in's first. */
const change = (method: string) => (topic: string) => {
  const changed = changes.then(async () => {
    const query = new URLSearchParams({ device: await device.getUniqueId(), topic });
    await fetch(mockServiceUrl(`topics?${query}`), { method });
  });
  changes = changed.catch(() => {});
  return changed;
};
export const subscribeTopic = change('PUT');
export const unsubscribeTopic = change('DELETE');

let stopListening = () => {};

export async function onPushMessage(listener: (message: PushMessage) => void) {
  const id = await device.getUniqueId();
  stopListening();
  stopListening = onMockServiceEvent(`push?device=${id}`, listener);
}

let tapped: (message: PushMessage) => void = () => {};

export async function showNotification({ notification, data = {} }: PushMessage) {
  if (!notification) return;
  const note = document.createElement('button');
  note.className = 'notification';
  note.setAttribute('aria-label', `Thông báo: ${notification.title}`);
  note.style.cssText =
    'position:fixed;z-index:9999;top:8px;left:50%;transform:translateX(-50%);width:min(92vw,440px);padding:12px 16px;' +
    'border:0;border-radius:14px;background:#fff;box-shadow:0 6px 24px #0004;text-align:left;font:14px sans-serif';
  const title = document.createElement('b');
  title.textContent = notification.title ?? '';
  const body = document.createElement('div');
  body.textContent = notification.body ?? '';
  note.append(title, body);
  note.onclick = () => {
    note.remove();
    tapped({ data });
  };
  document.body.append(note);
  // It stays within reach, as on phones, but covers nothing any more.
  setTimeout(() => {
    note.replaceChildren();
    note.style.padding = '3px';
    note.style.top = '0';
  }, 8000);
}

/** `?push=` in the page's address stands for the notification that launched the app. */
export async function onNotificationTap(listener: (message: PushMessage) => void) {
  tapped = listener;
  const launch = new URLSearchParams(location.search).get('push');
  if (!launch) return;
  history.replaceState(null, '', location.pathname);
  listener({ data: { data: launch } });
}

export async function setIconNumber(count: number) {
  document.title = count ? `(${count}) QELOffice` : 'QELOffice';
}

export const clearDelivered = async () =>
  document.querySelectorAll('.notification').forEach(note => note.remove());
