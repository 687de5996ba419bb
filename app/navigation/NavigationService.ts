import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';

import { leaveFreely } from '@/components/unsaved/confirmDiscard';
import { holdsUnsaved } from '@/components/unsaved/UnsavedGuard';
import { features } from '@/features/registered';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { areAnId, type RecordId } from '@/utils/recordId';
import { toComparable } from '@/utils/toComparable';

import { getStack, getTopRoute, navigationRef, onNavigated } from './currentRoute';
import { isTab } from './tabs';

// Modules that this one imports take these from `currentRoute`, or they would import each other in a circle.
export { getCurrentRouteName, navigationRef } from './currentRoute';

type Routes = App.Routes;
type Name = App.RouteName;
type Params<R extends Name> = undefined extends Routes[R] ? [params?: Routes[R]] : [params: Routes[R]];

/** Tells the user that what they have pressed isn't available yet. */
export function tellUnfinished() {
  const [title, message] = AppStore.getState().AuthReducer.messages.functionUpdating.split('\n');
  void dialogs.tell(title, message);
}

type OpenStack = NonNullable<ReturnType<typeof getStack>>;

/**
 * Sends an action to the root stack, as the tabs have a `Home` of their own. If the route doesn't exist yet,
 * tells the user so.
 */
function send(name: string, actionOn: (open: OpenStack) => NavigationAction) {
  const target = getStack();
  if (!target) return;
  if (target.routeNames.includes(name))
    return navigationRef.dispatch({ ...actionOn(target), target: target.key });
  if (!features.some(({ routes = {} }) => Object.hasOwn(routes, name))) return tellUnfinished();
  // The feature has only just been loaded: waits until the navigator knows its screens.
  const stopWaiting = onNavigated(() => {
    stopWaiting();
    send(name, actionOn);
  });
}

const recordsOf = (name: string) =>
  features.find(feature => Object.hasOwn(feature.records ?? {}, name))?.records as
    Record<string, (params: object) => RecordId> | undefined;

/** The record that a route shows, if its feature defines `records`. */
const recordIn = (name: string, params: object = {}): RecordId => recordsOf(name)?.[name](params);

/**
 * The record that input on a screen belongs to. If its feature doesn't define `records`, the params must be a
 * single id.
 */
export function recordOf(name: string, params: object = {}): RecordId {
  const records = recordsOf(name);
  if (records) return records[name](params) ?? 'new';
  if (__DEV__ && !areAnId(params))
    console.error(`Something is entered on ${name}: "records" in its feature's index.ts has to tell of what`);
  return Object.values(params);
}

function isSameRecord(name: string, open: object | undefined, asked: object | undefined) {
  const [shown, wanted] = [recordIn(name, open), recordIn(name, asked)];
  return shown != null && wanted != null
    ? toComparable(shown) === toComparable(wanted)
    : toComparable(open ?? {}) === toComparable(asked ?? {});
}

/**
 * Returns to the screen if it is open with the same record, or has tabs. Opens a new one on top if there is
 * none, or if going back would discard unsaved input.
 */
const opening =
  (name: string, params: object | undefined) =>
  (open: OpenStack): NavigationAction => {
    const index = open.routes.findLastIndex(
      route => route.name === name && (route.state || isSameRecord(name, route.params, params)),
    );
    const found = open.routes[index];
    if (!found || [...open.routes.slice(index + 1), ...(found.state?.routes ?? [])].some(holdsUnsaved))
      return StackActions.push(name, params);
    const shown = { ...found, params: found.state ? params : params && { ...found.params, ...params } };
    return CommonActions.reset({ ...open, index: index, routes: [...open.routes.slice(0, index), shown] });
  };

/**
 * Opens a route or tab. If the same record is open already, returns to its screen, unless that would discard
 * unsaved input.
 */
export function navigate<R extends Name>(name: R, ...[params]: Params<R>) {
  if (name !== 'Home' && !isTab(name)) return send(name, opening(name, params));
  const given = name === 'Home' ? params : { screen: name, params };
  send('Home', () => CommonActions.navigate('Home', given as object, { pop: true }));
}

/** Opens a route in place of the current screen, which is no longer needed. */
export const replace = <R extends Name>(name: R, ...[params]: Params<R>) =>
  leaveFreely(() => send(name, () => StackActions.replace(name, params as object)));

/** Opens a further instance of a route, even while one is open. */
export const push = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(name, () => StackActions.push(name, params as object));

const alone = (name: string, params?: object) => () =>
  CommonActions.reset({ index: 0, routes: [{ name, params }] });

/**
 * Makes a route the only one on the stack, as at the beginning and end of a sign-in. Nobody is asked about
 * unsaved input.
 */
export const reset = <R extends Name>(name: R, ...[params]: Params<R>) =>
  leaveFreely(() => send(name, alone(name, params)));

/** To the main screen as it is after signing in. */
export const goHome = () => send('Home', alone('Home'));

/** Whether a route is on top of the stack, with the same record. */
export function isInFront(name: string, params?: object) {
  const top = getTopRoute();
  return top?.name === name && isSameRecord(name, top.params, params);
}
