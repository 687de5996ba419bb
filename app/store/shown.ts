import { withCover } from '@/notices/senders';

/**
 * How to read anew what is shown: `useLoad` and `useReloadListener` see to that. `away`: how many milliseconds the user was in other
 * apps, or Infinity where something else is the reason.
 */
export const reloads = new Set<(away: number) => void>();

/** Something was stored after its screen was left: what is shown instead may date from before. */
export const reloadShown = () => reloads.forEach(reload => reload(Infinity));

/** The user is back in the app, and can go on while colleagues' changes come in. */
export const reloadAfter = (away: number) => withCover(false, () => reloads.forEach(reload => reload(away)));
