/**
 * Measures how soon the sign-in form can be used: `npx tsx tools/bench/start.ts`. Builds an empty Expo app with
 * one field, the app as it is, and the app with 400 more screens and 1,100 more workers. Opens them in turns in
 * Chromium and adds up the page's processor time until the form is usable, which hardly depends on how busy the
 * machine is. Fails if an app takes too much longer than the empty one.
 */
import { type Browser, chromium } from '@playwright/test';
import { execFile } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

import { startBackEnd } from '../../devserver';
import config from '../../playwright.config';

const SCREENS = 400;
const FEATURES = 20;
const WORKERS = 55;
const ROUNDS = 40;
const LIMIT = 1.7;
const root = join(__dirname, '../..');
const work = join(root, '.cache/bench');

function writeScreens(): string {
  const folder = join(work, 'screens');
  mkdirSync(folder, { recursive: true });
  const names = Array.from({ length: SCREENS }, (_, n) => `Dummy${n}`);
  for (const name of names) {
    const texts = Array.from({ length: 40 }, (_, n) => `<Text>${name} ${n}</Text>`).join('');
    writeFileSync(
      join(folder, `${name}.tsx`),
      `import { Text, View } from 'react-native';\nexport default () => <View>${texts}</View>;\n`,
    );
  }
  const features = Array.from({ length: FEATURES }, (_, n) => `dummies${n}`);
  features.forEach((key, n) => {
    const own = names.filter((_, index) => index % FEATURES === n);
    const actions = Array.from({ length: WORKERS }, (_, index) => `do${index}`);
    mkdirSync(join(work, key), { recursive: true });
    const write = (file: string, lines: string[]) => writeFileSync(join(work, key, file), lines.join('\n'));
    write('actions.ts', [
      "import { actionsOf } from '@/store/actions';",
      `const action = actionsOf('${key}/', async () => (await import('./sagas')).workers);`,
      ...actions.map(name => `export const ${name} = action('${name}', (id: number) => ({ id }));`),
    ]);
    write('sagas.ts', [
      "import { latest } from '@/store/watchers';",
      "import { quietWorker } from '@/store/workers';",
      "import * as actions from './actions';",
      'export const workers = [',
      ...actions.map(name => `latest(actions.${name}, quietWorker(function* () {})),`),
      '];',
    ]);
    write('index.ts', [
      "import { featureSlice } from '@/store/featureSlice';",
      "import { do0 } from './actions';",
      `export const feature = { key: '${key}', whenHome: () => [do0(1)],`,
      `slices: [featureSlice('${key}', { list: [] })],`,
      `routes: { ${own.map(name => `${name}: () => import('../screens/${name}')`).join(', ')} } };`,
    ]);
  });
  const entry = join(work, 'features.ts');
  const imports = features.map(key => `import { feature as ${key} } from './${key}';`);
  writeFileSync(entry, `${imports.join('\n')}\nexport const extraFeatures = [${features.join(', ')}];\n`);
  return entry;
}

const run = promisify(execFile);

const build = (folder: string, extra = 'app/features/extra.ts') =>
  run('scripts/build-web', [join(work, folder)], {
    cwd: root,
    env: { ...process.env, QEL_EXTRA_FEATURES: extra },
  });

const buildEmpty = () =>
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', join(work, 'empty')], {
    cwd: join(__dirname, 'empty'),
    env: { ...process.env, EXPO_OFFLINE: '1' },
  });

/** Marks the moment at which the field is rendered and the page is ready to respond. */
function noteUsable() {
  new MutationObserver((_, observer) => {
    if (!document.querySelector('input[placeholder="Mã nhân sự"]')) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => performance.mark('usable')));
  }).observe(document, { childList: true, subtree: true });
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** Processor time, in microseconds. */
  tdur?: number;
}

/** Returns the processor time of the page's thread until the field could be used, in milliseconds. */
function workUntilUsable(events: TraceEvent[]) {
  const usable = events.find(({ name }) => name === 'usable')!;
  return (
    events
      .filter(({ name, pid, tid, ts }) => {
        const isTask = name === 'ThreadControllerImpl::RunTask';
        return isTask && pid === usable.pid && tid === usable.tid && ts <= usable.ts;
      })
      .reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000
  );
}

async function open(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  const events: TraceEvent[] = [];
  session.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  await session.send('Tracing.start', { categories: 'toplevel,blink.user_timing' });
  await page.addInitScript(noteUsable);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('usable').length, null, { polling: 100 });
  const ended = new Promise<unknown>(resolve => session.once('Tracing.tracingComplete', resolve));
  await session.send('Tracing.end');
  await ended;
  const bytes = await page.evaluate(() => {
    const [usable] = performance.getEntriesByName('usable');
    return (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ initiatorType, startTime }) => initiatorType === 'script' && startTime < usable.startTime)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  await context.close();
  return { ms: workUntilUsable(events), bytes };
}

const kB = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

async function measure() {
  rmSync(work, { recursive: true, force: true });
  const apps = { 'An empty app': 'empty', 'The app': 'web', [`With ${SCREENS} more screens`]: 'web400' };
  await Promise.all([buildEmpty(), build('web'), build('web400', writeScreens())]);

  const browser = await chromium.launch(config.use!.launchOptions);
  const opened = await Promise.all(
    Object.entries(apps).map(async ([name, folder]) => ({
      name,
      backEnd: await startBackEnd({ web: join(work, folder) }),
      seen: [] as Awaited<ReturnType<typeof open>>[],
    })),
  );
  for (let round = 0; round < ROUNDS; round++)
    for (const { backEnd, seen } of opened) seen.push(await open(browser, backEnd.url));
  // Other programs can only slow a round down, so the fastest quarter was hardly disturbed: take its slowest
  // round.
  const best = opened.map(({ seen }) => seen.map(({ ms }) => ms).sort((a, b) => a - b)[ROUNDS / 4]);
  opened.forEach(({ name, seen }, n) =>
    console.log(
      `${name}: ${Math.round(best[n])} ms, ${(best[n] / best[0]).toFixed(2)} times the empty one, ${kB(seen[0].bytes)} of scripts`,
    ),
  );
  await browser.close();
  for (const { backEnd } of opened) await backEnd.close();

  if (Math.max(...best) > LIMIT * best[0]) {
    console.error(`The sign-in form may take ${LIMIT} times the work of the empty app.`);
    process.exitCode = 1;
  }
}

measure();
