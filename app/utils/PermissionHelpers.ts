import { EnvConfig } from '@/config/EnvConfig';
import type { Right } from '@/config/rights';
import { AppStore } from '@/store/AppStore';

import { isEqual_OBJECT } from './common';

/**
 * Makers of the permission predicates; each feature names its own in its `permissions.ts`. A predicate reads the
 * signed-in user at the moment of the call, so screens call it while drawing.
 */
type Predicate = () => boolean;

const user = () => AppStore.getState().AuthReducer.user ?? {};

/** What the installation's back end calls a right, by one name or several. */
const namesOf = (right: Right) => (EnvConfig.RIGHTS as Record<string, string | string[]>)[right] ?? right;

/** Granted by any one of the rights. */
export const hasRight =
  (...rights: Right[]): Predicate =>
  () =>
    rights.flatMap(namesOf).some(name => user().permissions?.includes(name));

/** Whether this is the employee code of the support user, who needs no right for what is checked this way. */
export const isPrivileged = (maNS: string | undefined) =>
  Boolean(maNS) && isEqual_OBJECT(maNS, EnvConfig.USER_ZELTA);

/** Granted by the right, and to the privileged support user without it. */
export const hasRightOrZelta =
  (right: Right): Predicate =>
  () =>
    hasRight(right)() || isPrivileged(user().maNS);

export const isZelta: Predicate = () => isPrivileged(user().maNS?.toUpperCase());
