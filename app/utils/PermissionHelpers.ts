import { EnvConfig } from '@/config/EnvConfig';
import { AppStore } from '@/store/AppStore';

import { isEqual_OBJECT } from './common';

/**
 * Makers of the permission predicates; each feature names its own in its `permissions.ts`. A predicate reads the
 * signed-in user at the moment of the call, so screens call it while drawing. The keys are the server's: area and
 * right in one word, as in `newsView`, `gembaWalkAdmin`.
 */
type Predicate = () => boolean;

const user = () => AppStore.getState().AuthReducer.user ?? {};

/** Granted by any one of the keys. */
export const hasRight =
  (...keys: string[]): Predicate =>
  () =>
    hasOneOf(keys);

/** What the installation's back end calls a right, by one name or several; most have the app's own. */
const namesOf = (key: string) => (EnvConfig.RIGHTS as Record<string, string | string[]>)[key] ?? key;

/** The test itself, for predicates that can be asked about another list than the user's own. */
export const hasOneOf = (keys: string[], permissions = user().permissions) =>
  keys.flatMap(namesOf).some(name => permissions?.includes(name));

/** Whose code it is may do all that is asked for in this way. */
export const isPrivileged = (maNS: string | undefined) =>
  Boolean(maNS) && isEqual_OBJECT(maNS, EnvConfig.USER_ZELTA);

/** Granted by the key, and to the privileged support user without it. */
export const hasRightOrZelta =
  (key: string): Predicate =>
  () =>
    hasOneOf([key]) || isPrivileged(user().maNS);

export const isZelta: Predicate = () => isPrivileged(user().maNS?.toUpperCase());
