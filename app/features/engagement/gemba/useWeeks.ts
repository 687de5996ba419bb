import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReloadListener } from '@/components/hooks/useReloadListener';
import { useMarkStale } from '@/components/unsaved/stale';
import { dispatchAndWait } from '@/store/dispatch';

import { getListGemba } from './requests';
import { byLatest, type GembaCreatorGroup } from './rules';
import type { GembaKind } from './types';
import { weeksUntil } from './weeks';

type Found = GembaCreatorGroup[] | 'failed' | undefined;

/**
 * The findings of a kind, week by week. Each week has its own request, sent when the user reaches it, so they
 * can scroll on while it is loading. When they return to the screen, the weeks in view are reloaded; the old
 * findings stay visible meanwhile.
 */
export function useWeeks(kind: GembaKind, searches: boolean) {
  const [weeks] = useState(() => weeksUntil(undefined));
  const [reached, setReached] = useState(1);
  /** Findings by index in `weeks`. */
  const [found, setFound] = useState<Found[]>([]);
  /** Weeks whose last reload has failed, by index in `weeks`. */
  const [outdated, setOutdated] = useState<number[]>([]);
  const running = useRef(new Map<number, object>());

  const load = useCallback(
    async (index: number) => {
      const run = {};
      running.current.set(index, run);
      const change = (next: (held: Found) => Found) =>
        setFound(held => Object.assign([...held], { [index]: next(held[index]) }));
      change(held => (held === 'failed' ? undefined : held));
      const { week, year } = weeks[index];
      const isThere = await dispatchAndWait(
        getListGemba(week, year, kind, findings => change(() => byLatest(findings))),
      );
      // A newer request for this week is in flight, so a failure of this one doesn't matter.
      if (running.current.get(index) !== run) return;
      if (!isThere) change(held => held ?? 'failed');
      setOutdated(held => [...held.filter(other => other !== index), ...(isThere ? [] : [index])]);
    },
    [weeks, kind],
  );

  const focused = useIsFocused();
  const isOutdated = outdated.some(index => Array.isArray(found[index]));
  const retry = () => outdated.forEach(index => void load(index));
  useMarkStale(isOutdated, retry, { blocks: false, isShown: focused });
  const unread = useRef(new Set<number>());
  const seen = useRef(new Set([0]));
  const readSeen = () => {
    for (const index of unread.current) {
      // A search needs all weeks, not only those in view.
      if (!searches && !seen.current.has(index)) continue;
      unread.current.delete(index);
      void load(index);
    }
  };
  const readAnew = () => {
    for (let index = 0; index < reached; index++) unread.current.add(index);
    readSeen();
  };
  const comeBack = useEffectEvent(readAnew);
  useEffect(() => {
    if (focused) comeBack();
  }, [focused]);
  useReloadListener(readAnew, focused);
  const readNow = useRef(readSeen);
  useEffect(() => {
    readNow.current = readSeen;
  });
  useEffect(() => readNow.current(), [searches]);

  return {
    weeks: weeks.slice(0, reached).map((week, index) => ({ ...week, index, found: found[index] })),
    load,
    /** Call this with the weeks in view, by index in `weeks`. */
    see: useCallback((places: Iterable<number>) => {
      seen.current = new Set(places);
      readNow.current();
    }, []),
    goOn: () => {
      // If the last week couldn't be loaded, the next one would probably fail too.
      if (reached === weeks.length || found[reached - 1] === 'failed') return;
      // The list can report its end twice before it re-renders.
      if (running.current.has(reached)) return;
      setReached(reached + 1);
      void load(reached);
    },
  };
}
