/**
 * What one action and the start of the watchers cost, by the number of features:
 * `npx tsx tools/bench/store.ts`. Each size runs in a process of its own.
 */
import { spawnSync } from 'node:child_process';

import { AppStore, startStore, startWatchers } from '@/store/AppStore';
import type { Slice } from '@/store/createReducer';
import { featureSlice } from '@/store/featureSlice';
import { latest, type WatcherList } from '@/store/watchers';

const ACTIONS = 50_000;

function* worker() {}

function measure(slices: number, bindings: number) {
  const table: Record<string, Slice> = {};
  const lists: WatcherList[] = [];
  for (let n = 0; n < slices; n++) {
    table[`Feature${n}Reducer`] = featureSlice(`Feature${n}`, 'bench/', `FEATURE${n}`, {
      results: [] as number[],
    });
    const list: WatcherList = [];
    for (let b = 0; b < bindings / slices; b++) list.push(latest(`bench/FEATURE${n}_LOAD${b}`, worker));
    lists.push(list);
  }
  startStore(table);
  // What the worker library itself needs the first time isn't the watchers' cost.
  startWatchers([]);
  const before = performance.now();
  startWatchers(lists);
  const start = performance.now() - before;

  const update = { type: 'bench/FEATURE3_STATE_UPDATE', payload: { results: [1] } };
  const load = { type: 'bench/FEATURE3_LOAD1' };
  const run = () => {
    const from = performance.now();
    for (let n = 0; n < ACTIONS; n++) {
      AppStore.dispatch(load);
      AppStore.dispatch(update);
    }
    return ((performance.now() - from) * 1000) / (2 * ACTIONS);
  };
  run();
  return { start, action: Math.min(run(), run(), run()) };
}

const [slices, bindings] = process.argv.slice(2).map(Number);
if (slices) {
  console.log(JSON.stringify(measure(slices, bindings)));
} else {
  const run = (...size: number[]): ReturnType<typeof measure> => {
    const child = spawnSync('npx', ['tsx', __filename, ...size.map(String)], { encoding: 'utf8' });
    return JSON.parse(child.stdout);
  };
  const small = run(20, 110);
  const large = run(200, 1100);
  const show = (name: string, { start, action }: typeof small) =>
    console.log(`${name}: watchers start in ${start.toFixed(2)} ms, one action ${action.toFixed(2)} µs`);
  show('  20 slices,  110 bindings', small);
  show(' 200 slices, 1100 bindings', large);
  console.log(`An action costs ${(large.action / small.action).toFixed(2)} times as much.`);
}
