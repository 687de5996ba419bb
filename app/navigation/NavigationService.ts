import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';

import { features } from '@/features/registered';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';

import { isTab } from './tabs';

type Routes = App.Routes;
type Name = App.RouteName;
type Params<R extends Name> = undefined extends Routes[R] ? [params?: Routes[R]] : [params: Routes[R]];

export const navigationRef = createNavigationContainerRef();

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** For what can be pressed and has nothing behind it yet. */
export function tellUnfinished() {
  const [title, message] = AppStore.getState().AuthReducer.messages.functionUpdating.split('\n');
  void dialogs.tell(title, message);
}

/**
 * Straight to the root stack: the tabs in front of it know a `Home` of their own. A route the app doesn't have yet
 * says so: nothing that can be pressed may lead nowhere without a word.
 */
function send(name: string, action: NavigationAction) {
  const target = stack();
  if (!target) return;
  if (target.routeNames.includes(name)) return navigationRef.dispatch({ ...action, target: target.key });
  if (!features.some(({ routes = {} }) => Object.hasOwn(routes, name))) return tellUnfinished();
  // Its feature has only just started: the navigator is about to take up the new screens.
  const stopWaiting = onNavigated(() => {
    stopWaiting();
    send(name, action);
  });
}

/** Goes to a route or tab; one that is open already is brought back with the new params. */
export function navigate<R extends Name>(name: R, ...[params]: Params<R>) {
  const [route, given] = name !== 'Home' && isTab(name) ? ['Home', { screen: name, params }] : [name, params];
  send(route, CommonActions.navigate(route, given as object, { pop: true }));
}

export const replace = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(name, StackActions.replace(name, params as object));

/** Opens a further instance of a route, even while one is open. */
export const push = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(name, StackActions.push(name, params as object));

/** Leaves this route alone on the stack: nothing to go back to. */
export const reset = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(name, CommonActions.reset({ index: 0, routes: [{ name, params: params as object }] }));

/** Another one for each screen and each time it is opened with other params. */
export const getCurrentScreen = (): object | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;

export const onNavigated = (listener: () => void): (() => void) =>
  navigationRef.addListener('state', listener);

/** The route on top of the stack; with a tab of the main screen in front that is `Home`. */
export function getCurrentRouteName(): string | undefined {
  const { routes, index = 0 } = stack() ?? {};
  return routes?.[index].name;
}
