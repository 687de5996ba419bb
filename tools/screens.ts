import { execSync } from 'child_process';

const DECLARED = "^ +(name: '\\w+',|\\w+: \\(\\) => import\\('\\./.*screens)";

/**
 * Returns the names of all screens that contain or match `part`. A tab's name stands a few lines above its
 * screen.
 */
export function screens(part: string | RegExp) {
  const names = new Set<string>();
  let tab = '';
  for (const line of execSync(`git grep -hE "${DECLARED}" app/features`, { encoding: 'utf8' }).split('\n')) {
    const [, name, screen] = /name: '(.+)'|(\w+):/.exec(line) ?? [];
    if (name) tab = name;
    else if (screen) names.add(screen === 'screen' ? tab : screen);
  }
  return [...names].filter(name => name.search(part) >= 0);
}

/** Returns the route params of the screens that need some, by screen name. */
export async function samples(): Promise<Record<string, object>> {
  const files = execSync('git ls-files "app/features/**/samples.ts"', { encoding: 'utf8' })
    .trim()
    .split('\n');
  const modules = await Promise.all(files.map(file => import(`../${file}`)));
  return Object.assign({}, ...modules.map(({ samples }) => samples));
}
