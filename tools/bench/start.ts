/**
 * How soon the sign-in form can be used: `npx tsx tools/bench/start.ts`. Builds the browser app as it is and
 * once more with 400 further screens, opens both in Chromium with the processor slowed six times, and tells the
 * size of what was loaded and of the phones' bundles, for later work to be compared with.
 */
import { chromium } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { startBackEnd } from '../../devserver';
import config from '../../playwright.config';

const SCREENS = 400;
const work = join(__dirname, '../../.cache/bench');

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
  const routes = names.map(name => `${name}: () => import('./screens/${name}')`).join(',\n');
  const entry = join(work, 'features.ts');
  writeFileSync(entry, `export const extraFeatures = [{ key: 'dummies', routes: {\n${routes}\n} }];\n`);
  return entry;
}

const run = (folder: string, platforms: string[], extra = 'app/features/extra.ts') =>
  execFileSync(
    'npx',
    ['expo', 'export', ...platforms.flatMap(name => ['--platform', name]), '--output-dir', folder],
    {
      env: { ...process.env, EXPO_OFFLINE: '1', QEL_EXTRA_FEATURES: extra },
      stdio: 'ignore',
    },
  );

async function open(web: string) {
  const backEnd = await startBackEnd({ web });
  const browser = await chromium.launch(config.use!.launchOptions);
  const times: number[] = [];
  let bytes = 0;
  for (let round = 0; round < 5; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 6 });
    const from = performance.now();
    await page.goto(backEnd.url, { waitUntil: 'commit' });
    await page.getByPlaceholder('Mã nhân sự').fill('QEL');
    times.push(performance.now() - from);
    bytes = await page.evaluate(() =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => name.endsWith('.js'))
        .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    );
    await context.close();
  }
  await browser.close();
  await backEnd.close();
  return { ms: times.sort((a, b) => a - b)[2], bytes };
}

const kB = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

async function measure() {
  rmSync(work, { recursive: true, force: true });
  run(join(work, 'web'), ['web']);
  run(join(work, 'web400'), ['web'], writeScreens());
  run(join(work, 'phones'), ['android', 'ios']);
  const show = (name: string, { ms, bytes }: Awaited<ReturnType<typeof open>>) =>
    console.log(`${name}: sign-in form after ${Math.round(ms)} ms, ${kB(bytes)} of scripts`);
  show('The app', await open(join(work, 'web')));
  show(`With ${SCREENS} more screens`, await open(join(work, 'web400')));
  for (const platform of ['android', 'ios']) {
    const folder = join(work, 'phones/_expo/static/js', platform);
    const size = readdirSync(folder).reduce((sum, name) => sum + statSync(join(folder, name)).size, 0);
    console.log(`Hermes bundle for ${platform}: ${kB(size)}`);
  }
}

measure();
