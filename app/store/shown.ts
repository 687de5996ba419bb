/** How to read anew what is shown: `useRead` and `useShown` see to that. */
export const reloads = new Set<() => void>();

/** Something was stored after its screen was left: what is shown instead may date from before. */
export const reloadShown = () => reloads.forEach(reload => reload());
