import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReloadListener } from '@/components/hooks/useReloadListener';
import { dispatchAndWait } from '@/store/dispatch';

import { getListGemba } from './requests';
import { byLatest, type GembaCreatorGroup } from './rules';
import type { GembaKind } from './types';
import { weeksUntil } from './weeks';

type Found = GembaCreatorGroup[] | 'failed' | undefined;

/**
 * The findings of a kind, week by week. The user can scroll on while they come: each week is read by itself, once it is
 * reached, and anew when he comes back and sees it. What is there stays meanwhile.
 */
export function useWeeks(kind: GembaKind, searches: boolean) {
  const [weeks] = useState(() => weeksUntil(undefined));
  const [reached, setReached] = useState(1);
  /** By the week's place. */
  const [found, setFound] = useState<Found[]>([]);
  const running = useRef(new Map<number, object>());

  const load = useCallback(
    async (place: number) => {
      const run = {};
      running.current.set(place, run);
      const change = (next: (held: Found) => Found) =>
        setFound(held => Object.assign([...held], { [place]: next(held[place]) }));
      change(held => (held === 'failed' ? undefined : held));
      const { week, year } = weeks[place];
      const isThere = await dispatchAndWait(
        getListGemba(week, year, kind, findings => change(() => byLatest(findings))),
      );
      // Asked for again meanwhile, it is still to come.
      if (running.current.get(place) !== run) return;
      if (!isThere) change(held => held ?? 'failed');
    },
    [weeks, kind],
  );

  const focused = useIsFocused();
  const outdated = useRef(new Set<number>());
  const seen = useRef(new Set([0]));
  const readSeen = () => {
    for (const place of outdated.current) {
      // A search looks through all of them.
      if (!searches && !seen.current.has(place)) continue;
      outdated.current.delete(place);
      void load(place);
    }
  };
  const readAnew = () => {
    for (let place = 0; place < reached; place++) outdated.current.add(place);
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
    weeks: weeks.slice(0, reached).map((week, place) => ({ ...week, place, found: found[place] })),
    load,
    /** The weeks in view, by their places. */
    see: useCallback((places: Iterable<number>) => {
      seen.current = new Set(places);
      readNow.current();
    }, []),
    goOn: () => {
      // Without network all others would fail as well.
      if (reached === weeks.length || found[reached - 1] === 'failed') return;
      // The list can tell of its end twice before it is drawn again.
      if (running.current.has(reached)) return;
      setReached(reached + 1);
      void load(reached);
    },
  };
}
