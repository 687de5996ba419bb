import { showNotification } from '../push';
import type { Reminder } from './types';

/** A browser shows them as long as the page stays open; tests look here at what a phone would hold. */
const KEY = 'reminders';
const LONGEST_TIMER = 2 ** 31 - 1;

const timers = new Map<string, ReturnType<typeof setTimeout>>();

const keep = (change: (held: Reminder[]) => Reminder[]) =>
  localStorage.setItem(KEY, JSON.stringify(change(JSON.parse(localStorage.getItem(KEY) ?? '[]'))));

function drop(key: string) {
  clearTimeout(timers.get(key));
  timers.delete(key);
  keep(held => held.filter(other => other.key !== key));
}

function wait(reminder: Reminder) {
  const { key, title, body, at, about } = reminder;
  const left = at - Date.now();
  const end = () => {
    if (left > LONGEST_TIMER) return wait(reminder);
    drop(key);
    void showNotification({ notification: { title, body }, data: { data: JSON.stringify(about) } });
  };
  timers.set(key, setTimeout(end, Math.min(left, LONGEST_TIMER)));
}

export async function remind(reminder: Reminder) {
  drop(reminder.key);
  keep(held => [...held, reminder]);
  wait(reminder);
}

export async function dropReminder(key: string) {
  drop(key);
}
