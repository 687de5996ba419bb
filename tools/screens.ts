import { execSync } from 'child_process';

const grep = (what: string) => execSync(`git grep -hoE "${what}" app/features`, { encoding: 'utf8' });

/** The names of all screens that hold this part, or match it. */
export const screens = (part: string | RegExp) =>
  grep("^ +\\w+: \\(\\) => import\\('\\./.*screens")
    .split('\n')
    .map(line => /\w+/.exec(line)?.[0] ?? '')
    .filter(name => name && name.search(part) >= 0);

/** Params for those that need some, by their name. */
export async function samples(): Promise<Record<string, object>> {
  const files = execSync('git ls-files "app/features/**/samples.ts"', { encoding: 'utf8' })
    .trim()
    .split('\n');
  const modules = await Promise.all(files.map(file => import(`../${file}`)));
  return Object.assign({}, ...modules.map(({ samples }) => samples));
}
