import { createContext, use, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { Listeners } from '@/utils/listeners';

/** Something that was entered may be stored already. */
export interface Doubt {
  /** Drops what stands there. Missing where there is nothing to drop. */
  beginAnew?: () => void;
}

/** Knows whether something typed into a screen, or into a layer over one, isn't stored. */
export class Holder {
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

  private doubts: Doubt[] = [];

  doubted = () => this.doubts.at(-1);

  /** Notes it, until the returned function is called. */
  doubt(doubt: Doubt) {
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

export const HolderContext = createContext<Holder | undefined>(undefined);

/**
 * Says that something typed here isn't stored: the sheet and the screen it stands in ask before they are left. The
 * blocks that hold what is typed say it by themselves.
 */
export function useUnsaved(unsaved: boolean) {
  const holder = use(HolderContext);
  const by = useId();
  useLayoutEffect(() => (unsaved ? holder?.hold(by) : undefined), [unsaved, holder, by]);
}

/** For the way out of a sheet: asks first where something typed there isn't stored. */
export const AskFirstContext = createContext((leave: () => void) => leave());
export const useAskFirst = () => use(AskFirstContext);

export function useHolder() {
  const [holder] = useState(() => new Holder());
  return [holder, useSyncExternalStore(holder.subscribe, holder.holds)] as const;
}
