/** A tapped push message or entry of the notification centre. */
export interface Notice {
  /** The kind of event it tells of. */
  kind: string;
  /** Ids and texts of the record concerned; the fields depend on the kind. */
  data: Record<string, any>;
  /** Number of the function group it comes from. */
  group?: number;
}

/** Which notices a rule is for, and the screen they open. */
export interface NotificationRule {
  /** Several rules can fit a notice: the one with the lowest place decides. */
  place: number;
  fits: (notice: Notice) => boolean;
  /** Without one the notice opens nothing. */
  route: string | ((notice: Notice) => string | undefined);
  params?: (data: Notice['data'], kind: string) => object;
  /** The list opened first, for the way back. */
  under?: string;
  /** Milliseconds until the screen opens. */
  delay?: number;
}

/** The two know different kinds, and open some of the same ones differently. */
export interface NotificationRules {
  push?: NotificationRule[];
  list?: NotificationRule[];
}

export const is =
  (...kinds: string[]): NotificationRule['fits'] =>
  ({ kind }) =>
    kinds.includes(kind);

export const has =
  (text: string): NotificationRule['fits'] =>
  ({ kind }) =>
    kind.includes(text);

/** Params that are fields of the notice under their own names. */
export const fields =
  (...names: string[]): NotificationRule['params'] =>
  data =>
    Object.fromEntries(names.map(name => [name, data[name]]));
