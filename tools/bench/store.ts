/**
 * Measures the cost of one action, and of creating all actions at the start, by the number of features: `npx
 * tsx tools/bench/store.ts`. Each size runs in a process of its own.
 */
import { spawnSync } from 'node:child_process';

import { actionsOf } from '@/store/actions';
import { AppStore, startStore, startWatchers } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';
import { featureSlice } from '@/store/featureSlice';
import { latest } from '@/store/watchers';

const ACTIONS = 50_000;

function* worker() {}

async function measure(slices: number, bindings: number) {
  const added = Array.from({ length: slices }, (_, n) =>
    featureSlice(`Feature${n}`, { results: [] as number[] }),
  );
  startStore(added);
  startWatchers();
  const before = performance.now();
  const loads = Array.from({ length: slices }, (_, n) => {
    const action = actionsOf('bench/', async () => creators.map(creator => latest(creator, worker)));
    const creators = Array.from({ length: bindings / slices }, (_, b) => action(`FEATURE${n}_LOAD${b}`));
    return creators[0];
  });
  const start = performance.now() - before;
  for (const load of loads) await dispatchAndWait(load());

  const update = added[3].update({ results: [1] });
  const load = loads[3]();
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
  void measure(slices, bindings).then(result => console.log(JSON.stringify(result)));
} else {
  const run = (...size: number[]): Awaited<ReturnType<typeof measure>> => {
    const child = spawnSync('npx', ['tsx', __filename, ...size.map(String)], { encoding: 'utf8' });
    return JSON.parse(child.stdout);
  };
  const small = run(20, 110);
  const large = run(200, 1100);
  const show = (name: string, { start, action }: typeof small) =>
    console.log(
      `${name}: its actions are made in ${start.toFixed(2)} ms, one action ${action.toFixed(2)} µs`,
    );
  show('  20 slices,  110 bindings', small);
  show(' 200 slices, 1100 bindings', large);
  console.log(`An action costs ${(large.action / small.action).toFixed(2)} times as much.`);
}
