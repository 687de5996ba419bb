import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from '@react-navigation/native';

type Routes = App.Routes;
type Name = keyof Routes & string;
type Params<R extends Name> = undefined extends Routes[R] ? [params?: Routes[R]] : [params: Routes[R]];

export const navigationRef = createNavigationContainerRef();

const stack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Straight to the root stack: the tabs in front of it know a `Home` of their own. */
function send(action: NavigationAction) {
  const target = stack()?.key;
  if (target) navigationRef.dispatch({ ...action, target });
}

/** Goes to a route; one that is open already is brought back with the new params. */
export const navigate = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(CommonActions.navigate(name, params as object, { pop: true }));

export const replace = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(StackActions.replace(name, params as object));

/** Opens a further instance of a route, even while one is open. */
export const push = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(StackActions.push(name, params as object));

/** Leaves this route alone on the stack: nothing to go back to. */
export const reset = <R extends Name>(name: R, ...[params]: Params<R>) =>
  send(CommonActions.reset({ index: 0, routes: [{ name, params: params as object }] }));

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
