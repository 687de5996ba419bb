/** How many wait unread, as it stands on a tile, tab or row; nothing where none does. */
export const badgeText = (count: number) => (count > 5 ? '5+' : count > 0 ? String(count) : undefined);
