import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { startFeatures } from '@/features';
import { auth } from '@/features/account/auth';
import { lazyFeatures } from '@/features/lazyFeatures';
import type { Feature } from '@/features/manifest';
import { Strings } from '@/i18n';
import { visibleTabs } from '@/navigation/tabs';

import type { Spoiled } from '../../devserver/faults';
import { spoil } from '../backEnd';
import { type Seen, signedInApp } from './signedInApp';

/** Route params for a feature's screens. */
const samplesOf = ({ key }: Feature) => {
  const file = `app/features/${key}/samples.ts`;
  const samples: Record<string, object | undefined> = existsSync(file)
    ? require(`@/features/${key}/samples`).samples
    : {};
  return { file, samples };
};

/** Texts that no user should ever read. */
const slips =
  /\b(null|undefined|NaN|Infinity|Invalid Date)\b|\[object |Cannot read|is not (a function|iterable)/;

/** Date in the back end's format, which users shouldn't see. */
const rawDay = /\b\d{4}-\d\d-\d\d\b/;

/** Lists the faults that a screen must never have, whatever the responses were. */
export const faultsOf = ({ texts, looseTexts, complaints }: Seen) => [
  ...(texts.includes('Không mở được màn hình này') ? ['not drawn'] : []),
  ...texts.filter(text => slips.test(text)).map(text => `shows "${text}"`),
  ...looseTexts.map(text => `in no Text: "${text}"`),
  ...complaints,
];

/**
 * Lists the faults of a screen whose responses were in order. `ofRecord`: it was opened with route params for a
 * record.
 */
function lacksOf({ texts, pictures, refusals, read, isForm }: Seen, ofRecord: boolean) {
  const lacks = [
    ...refusals.map(refusal => `was refused: ${refusal}`),
    ...texts.filter(text => rawDay.test(text)).map(text => `shows "${text}"`),
  ];
  if (!ofRecord) return lacks;
  const { emptyList, notLoaded } = Strings.common;
  // Screens show amounts with commas, and some names in lower case.
  const plain = (text: string) => text.replaceAll(',', '').toLowerCase();
  const shown = [...texts, ...pictures].map(plain);
  const shows = (told: string) => told.length > 2 && shown.some(text => text.includes(plain(told)));
  if (texts.some(text => text === emptyList || text === notLoaded)) lacks.push('has no content');
  else if (read.length && !isForm && !read.some(shows)) lacks.push('shows nothing of what it has read');
  return lacks;
}

/** Returns the folders whose `index.ts` declares a feature. */
const declared = () =>
  readdirSync('app/features', { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('/index.ts'))
    .filter(file => /: Feature = \{/.test(readFileSync(`app/features/${file}`, 'utf8')))
    .map(dirname);

/** In milliseconds. The first run after a change of the build has to compile all of the app's code. */
const LONGEST = 300_000;

/** Opens a screen and returns its faults. */
type Look = (route: string, params?: object, hasSample?: boolean) => Promise<string[]>;

/** Defines a test for each feature, which opens all its screens and tabs with their samples. */
export function visitsEveryScreen(look: Look) {
  beforeAll(startFeatures);
  const features = [auth, ...lazyFeatures.flatMap(load => load())];
  for (const folder of declared().filter(name => !features.some(({ key }) => key === name)))
    test(folder, () => {
      throw new Error(`No feature with this key is listed in the index.ts above it, nor in lazyFeatures.ts`);
    });
  const withScreens = features.filter(({ routes, tabs }) => routes || tabs);
  test.each(withScreens)(
    '$key',
    async feature => {
      const { file, samples } = samplesOf(feature);
      const faults: Record<string, string[]> = {};
      const visit = async (name: string, route: string, params?: object) => {
        const found = await look(route, params, route in samples);
        if (!found.length) return;
        if (!params && /of undefined/.test(found.join()))
          found.unshift(`opened without params: if it needs some, they go into ${file}`);
        faults[name] = found;
      };
      for (const route of Object.keys(feature.routes ?? {}))
        // Skipped, as `AuthLoading` would sign in again.
        if (route !== 'AuthLoading') await visit(route, route, samples[route]);
      for (const tab of feature.tabs ?? [])
        if (visibleTabs().includes(tab)) await visit(`tab ${tab.name}`, 'Home', { screen: tab.name });
      expect(faults).toEqual({});
    },
    LONGEST,
  );
}

/** Tests that all screens show what they should, with normal responses or with spoiled ones. */
export function opensEveryScreen(how?: Spoiled) {
  const { open, misspelling } = signedInApp();
  visitsEveryScreen(async (route, params, hasSample = false) => {
    await spoil(how);
    const seen = await open(route, params);
    return [...faultsOf(seen), ...(how ? [] : [...lacksOf(seen, hasSample), ...(await misspelling())])];
  });
}
