import { features } from '@/features/registered';

import { navigate, tellUnfinished } from './NavigationService';
import { isTab } from './tabs';

/** Whether the app has the route or tab yet, and the user may see it. */
export const isRoute = (name: string): name is App.RouteName =>
  features.some(({ routes = {} }) => Object.hasOwn(routes, name)) || isTab(name);

/**
 * Opens a route whose name comes from data, such as a message, so that it may be unknown or missing. In code
 * use `navigate`.
 */
export function openRoute(name: string | null | undefined, params?: object) {
  if (!name) tellUnfinished();
  else if (name === 'Home') navigate(name, { screen: name, params });
  else navigate(name as 'Home', params);
}
