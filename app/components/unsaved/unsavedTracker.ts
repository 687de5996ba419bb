import { createContext, use, useEffect, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

/** Milliseconds for which a tap or choice keeps a new day from resetting the screen: shorter than a night. */
const CHOICE_LASTS = 4 * 3_600_000;

/** Input that was sent without a response, so that it may be saved. */
export interface UnconfirmedSave {
  /** Discards the input. Missing if there is nothing to discard. */
  startOver?: () => void;
}

/** Knows whether a screen, or a layer over one, has unsaved input. */
export class UnsavedTracker {
  /**
   * "opening" until the screen's frame is drawn. A form that is made later belongs to something chosen on the screen.
   */
  stage: 'opening' | 'open' | 'left' = 'opening';

  goOn(stage: 'open' | 'left') {
    this.stage = stage;
  }

  constructor(private around?: UnsavedTracker) {}

  private startedToday = 0;

  /** Whether something here began with today's date, so that a new day resets the screen. */
  followsDay = () => this.startedToday > 0;

  /** Notes that something here began with today's date, until the returned function is called. */
  followDay() {
    this.startedToday++;
    return () => {
      this.startedToday--;
    };
  }

  private touchedAt = -Infinity;

  /** To be called when the user picks, types or opens something here. */
  touch = () => {
    this.touchedAt = Date.now();
    this.around?.touch();
  };

  /** Whether a new day must not change anything here. */
  isHeld = () =>
    this.holds() ||
    this.doubted() !== undefined ||
    this.wrongField() !== undefined ||
    Date.now() - this.touchedAt < CHOICE_LASTS;

  private holding = new Set<string>();

  private listeners = new Listeners();

  subscribe = this.listeners.subscribe;

  private change(by: string, holds: boolean) {
    if (holds) this.holding.add(by);
    else this.holding.delete(by);
    this.listeners.tell();
  }

  holds = () => this.holding.size > 0;

  private doubts: UnconfirmedSave[] = [];

  doubted = () => this.doubts.at(-1);

  /** Registers an unconfirmed save, until the returned function is called. */
  doubt(doubt: UnconfirmedSave) {
    this.doubts = [...this.doubts, doubt];
    this.listeners.tell();
    return () => {
      this.doubts = this.doubts.filter(other => other !== doubt);
      this.listeners.tell();
    };
  }

  /** Notes that `by` has something unsaved, until the returned function is called. */
  hold(by: string) {
    this.touch();
    this.change(by, true);
    return () => this.change(by, false);
  }

  private wrongFields = new Map<string, string>();

  wrongField = () => [...this.wrongFields.values()].at(0);

  /**
   * Notes that field `by` holds what can't be sent, until the returned function is called. A screen also knows
   * this of its sheets, as it may hold their forms.
   */
  refuse(by: string, error: string): () => void {
    this.wrongFields.set(by, error);
    const accept = this.around?.refuse(by, error);
    this.listeners.tell();
    return () => {
      this.wrongFields.delete(by);
      accept?.();
      this.listeners.tell();
    };
  }
}

export const UnsavedTrackerContext = createContext<UnsavedTracker | undefined>(undefined);

/**
 * Marks that there is unsaved input here: the sheet and the screen around ask the user before they are closed.
 * `useForm` and other hooks that hold input call this themselves.
 */
export function useMarkUnsaved(unsaved: boolean) {
  const holder = use(UnsavedTrackerContext);
  const by = useId();
  useLayoutEffect(() => (unsaved ? holder?.hold(by) : undefined), [unsaved, holder, by]);
}

/** Keeps the forms around a field from being sent as long as there is an `error` in it. */
export function useFieldError(error: string) {
  const holder = use(UnsavedTrackerContext);
  const by = useId();
  useLayoutEffect(() => (error ? holder?.refuse(by, error) : undefined), [error, holder, by]);
}

const neverChanges = () => () => {};
/**
 * For long lists: as long as a field holds what can't be read, no row may be unmounted, as nothing else has that
 * text. Otherwise, mounting all rows would make typing slow.
 */
export function useListWindow() {
  const holder = use(UnsavedTrackerContext);
  const isWrong = useSyncExternalStore(
    holder?.subscribe ?? neverChanges,
    () => holder?.wrongField() !== undefined,
  );
  return isWrong ? 10_000 : 11;
}

/**
 * For data that begins with today's date: on a new day the screen is reset, unless `isHeld`. Returns a function
 * to call when the user has picked something.
 */
export function useFollowDay(follows = true) {
  const holder = use(UnsavedTrackerContext);
  useLayoutEffect(() => (follows ? holder?.followDay() : undefined), [holder, follows]);
  return useTouch();
}

const nowhere = () => {};
/** Returns a function to call when the user has picked or typed something that isn't in a form. */
export const useTouch = () => use(UnsavedTrackerContext)?.touch ?? nowhere;

/** Counts as a touch what the user sees and may be about to use, such as a sheet or the buttons of a decision. */
export function useTouchWhile(isShown: boolean) {
  const touch = useTouch();
  useEffect(() => {
    if (isShown) touch();
  }, [isShown, touch]);
}

/** For a sheet's own close button: asks about unsaved input first. */
export const AskFirstContext = createContext((leave: () => void) => leave());
export const useConfirmClose = () => use(AskFirstContext);

export function useUnsavedTracker() {
  const around = use(UnsavedTrackerContext);
  const [holder] = useState(() => new UnsavedTracker(around));
  return [holder, useSyncExternalStore(holder.subscribe, holder.holds)] as const;
}
