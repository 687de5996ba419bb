/** A tapped push message or entry of the notification centre. */
export interface Notice {
  /** The kind of event it tells of. */
  kind: string;
  /** Ids and texts of the record concerned; the fields depend on the kind. */
  data: Record<string, any>;
  /** Number of the function group it comes from. */
  group?: number;
}

/**
 * Which notices a rule is for, and the screen they open. Rules with `is` come first, then those with `has`,
 * then the others. If several are left, the order of the features decides, then that of their rules.
 */
export interface NotificationRule {
  /** The kinds it is for. */
  is?: string[];
  /** Text that the kind must contain. */
  has?: string;
  /** Additional condition. */
  when?: (notice: Notice) => boolean;
  /** If the function returns no route, the notice opens nothing. */
  route: App.RouteName | ((notice: Notice) => App.RouteName | undefined);
  params?: (data: Notice['data'], kind: string) => object;
  /** The list opened first, for the way back. */
  under?: App.RouteName;
  /** Milliseconds until the screen opens. */
  delay?: number;
}

/**
 * Rules for tapped push messages, and for entries of the notification centre. Their kinds differ, and the same
 * kind may open different screens.
 */
export interface NotificationRules {
  push?: NotificationRule[];
  list?: NotificationRule[];
}

const fits = ({ is, has, when }: NotificationRule, notice: Notice) =>
  (!is || is.includes(notice.kind)) && (!has || notice.kind.includes(has)) && (!when || when(notice));

const rankOf = ({ is, has }: NotificationRule) => (is ? 0 : has ? 1 : 2);

/** The rule that decides about a notice. */
export const ruleFor = (rules: NotificationRule[], notice: Notice) =>
  rules.filter(rule => fits(rule, notice)).sort((a, b) => rankOf(a) - rankOf(b))[0] as
    NotificationRule | undefined;

/** A route that the notice itself names. If the app doesn't have it, the user is told. */
export const routeNamed = (name: unknown) => String(name) as App.RouteName;

/** Params that are fields of the notice under their own names. */
export const fields =
  (...names: string[]): NotificationRule['params'] =>
  data =>
    Object.fromEntries(names.map(name => [name, data[name]]));

export const fromNotification = (data: object) => ({ ...data, from: 'notification' });

/** The whole notice as the screen's `data`. */
export const asRecord: NotificationRule['params'] = data => ({ data: fromNotification(data) });

/** Whether the notice belongs to the group of warnings, which has many kinds. */
export const isWarning = ({ group }: Notice) => group === 46;
