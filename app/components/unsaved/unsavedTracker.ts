import { createContext, use, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

/** Something that was entered may be stored already. */
export interface UnconfirmedSave {
  /** Drops what stands there. Missing where there is nothing to drop. */
  startOver?: () => void;
}

/** Knows whether something typed into a screen, or into a layer over one, isn't stored. */
export class UnsavedTracker {
  /**
   * "opening" until the screen's frame is drawn. A form that is made later belongs to something chosen on the screen.
   */
  stage: 'opening' | 'open' | 'left' = 'opening';

  goOn(stage: 'open' | 'left') {
    this.stage = stage;
  }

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

  /** Notes it, until the returned function is called. */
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
    this.change(by, true);
    return () => this.change(by, false);
  }
}

export const UnsavedTrackerContext = createContext<UnsavedTracker | undefined>(undefined);

/**
 * Says that something typed here isn't stored: the sheet and the screen it stands in ask before they are left. The
 * blocks that hold what is typed say it by themselves.
 */
export function useMarkUnsaved(unsaved: boolean) {
  const holder = use(UnsavedTrackerContext);
  const by = useId();
  useLayoutEffect(() => (unsaved ? holder?.hold(by) : undefined), [unsaved, holder, by]);
}

/** For the way out of a sheet: asks first where something typed there isn't stored. */
export const AskFirstContext = createContext((leave: () => void) => leave());
export const useConfirmClose = () => use(AskFirstContext);

export function useUnsavedTracker() {
  const [holder] = useState(() => new UnsavedTracker());
  return [holder, useSyncExternalStore(holder.subscribe, holder.holds)] as const;
}
