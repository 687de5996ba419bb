import { features } from '@/features/registered';
import { getCurrentRouteName, isInFront } from '@/navigation/NavigationService';
import { isRoute, openRoute } from '@/navigation/routes';
import type { PushMessage } from '@/platform/push/types';
import { AppStore } from '@/store/AppStore';
import { userNow } from '@/store/userNow';

import { auth } from '../../account/auth';
import { type Notice, type NotificationRules, ruleFor } from './rules';
import type { NotificationItem } from './types';

interface Target {
  route: App.RouteName;
  params?: object;
  under?: App.RouteName;
  delay?: number;
}

/** The screen a notice leads to; none where no rule fits it, or the one that does knows no screen. */
export function targetOf(from: keyof NotificationRules, notice: Notice): Target | undefined {
  const rule = ruleFor(
    features.flatMap(({ notifications }) => notifications?.[from] ?? []),
    notice,
  );
  const route = typeof rule?.route === 'function' ? rule.route(notice) : rule?.route;
  if (!rule || !route) return undefined;
  const { under, delay } = rule;
  return { route, params: rule.params?.(notice.data, notice.kind), under, delay };
}

/**
 * Checks the route too: if the sign-in couldn't be renewed, the form is open, but the store still holds the
 * user.
 */
const isSignedIn = () =>
  AppStore.getState().AuthReducer.user != null &&
  !Object.hasOwn(auth.routes ?? {}, getCurrentRouteName() ?? '');

/** Target of the last tap that has opened something. */
let opened: Target | undefined;
/** Target of a tap that the user can only see after signing in again. */
let missed: { target: Target; maNS: string | undefined } | undefined;
const keep = (target: Target) => void (missed = { target, maNS: userNow() });

function open(target: Target) {
  const { route, params, under, delay } = target;
  const show = () => {
    if (!isSignedIn()) return keep(target);
    opened = target;
    openRoute(route, params);
  };
  // Skips a list that the app doesn't have: opening the detail tells the user already.
  if (under && isRoute(under) && isSignedIn()) openRoute(under);
  if (delay) setTimeout(show, delay);
  else show();
}

/** What a push message tells of: a JSON text in its data, which can hold anything. */
export function noticeOf({ data }: PushMessage): Notice | undefined {
  try {
    const payload = JSON.parse(data!.data);
    if (typeof payload !== 'object' || !payload) return undefined;
    return { kind: String(payload.type ?? ''), data: payload, group: payload.nhomChucNang_ID };
  } catch {
    return undefined;
  }
}

/** Opens what a tapped push message, or the one that launched the app, tells of. */
export function routeNotificationTap(message: PushMessage) {
  const notice = noticeOf(message);
  const target = notice && targetOf('push', notice);
  if (target) open(target);
}

/**
 * To be called when the sign-in has expired, before its form replaces all screens: what a tap has opened opens
 * again after the next sign-in, unless the user has left it.
 */
export function keepOpened() {
  if (opened && isInFront(opened.route, opened.params)) keep(opened);
}

/** To be called after a sign-in: the same user gets what was tapped before it. */
export function openMissed() {
  const { target, maNS } = missed ?? {};
  missed = undefined;
  if (target && maNS === userNow()) open(target);
}

/** Opens what an entry of the notification centre tells of. */
export function routeNotificationItem({ phanLoai, duLieu, nhomChucNang_ID }: NotificationItem) {
  if (!phanLoai || !duLieu) return;
  const target = targetOf('list', { kind: phanLoai, data: duLieu, group: nhomChucNang_ID });
  if (target) open(target);
}
