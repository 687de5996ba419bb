/**
 * Takes a screenshot of every screen, for comparison: `scripts/build-web && npx tsx tools/album.ts FOLDER
 * [names]`, where `names` can match several, such as 'Create|Add'. SPOIL='lists null' spoils the responses
 * (`devserver/faults.ts`); WEB and WIDTH work as in `tools/look.ts`.
 */
import { mkdirSync } from 'fs';

import type { Spoiled } from '../devserver/faults';
import { show, tour } from './phone';
import { samples, screens } from './screens';

const [folder, part = ''] = process.argv.slice(2);
/** Screens opened at the same time. */
const PHONES = Number(process.env.PHONES ?? 4);

async function album() {
  mkdirSync(folder, { recursive: true });
  const given = await samples();
  await tour(screens(new RegExp(part)), PHONES, async (name, start, backEnd) => {
    try {
      const page = await start();
      if (process.env.SPOIL) backEnd.spoil(process.env.SPOIL as Spoiled);
      await show(page, name, given[name]);
      await page.waitForTimeout(700);
      await page.waitForLoadState('networkidle');
      await page.waitForTimeout(300);
      await page.screenshot({ path: `${folder}/${name}.png` });
      await page.close();
    } catch (error) {
      console.error(name, String(error).slice(0, 150));
    }
  });
}

album().catch(error => {
  console.error(error);
  process.exitCode = 1;
});
