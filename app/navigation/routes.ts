import { features } from '@/features/registered';

import { navigate } from './NavigationService';
import { isTab } from './tabs';

/** Whether the app has the route or tab yet, and the user may see it. */
export const isRoute = (name: string): name is App.RouteName =>
  features.some(({ routes = {} }) => Object.hasOwn(routes, name)) || isTab(name);

/** Opens what the back end, a message or other data name, which can be any text; code that names a route has `navigate`. */
export const openRoute = (name: string, params?: object) =>
  name === 'Home' ? navigate(name, { screen: name, params }) : navigate(name as 'Home', params);
