/** The square around a tap, in which a second one can follow within `time` milliseconds. */
export type TapPlace = Record<'x' | 'y' | 'size' | 'time', number>;

/** Phones need no cover: `SecondTapGuard` takes the touch before any button gets it. */
export function coverWhile(_place: TapPlace, _isOver: () => boolean) {}

/** Phones need nothing for this either: a button without the touch isn't pressed. */
export function dropPress() {}
