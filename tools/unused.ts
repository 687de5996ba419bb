/**
 * Lists texts, pictures, addresses and styles that nothing uses, and actions that nothing sends. Fails if there
 * are any. A request that only tests send belongs in its feature's `unusedRequests.ts`.
 *
 *     npx tsx tools/unused.ts
 *
 * `npx knip` does the same for files, exports and packages; it doesn't look into objects.
 */
import { execSync } from 'child_process';
import { existsSync, readFileSync } from 'fs';
import ts from 'typescript';

const files = execSync('git ls-files -co --exclude-standard "*.ts" "*.tsx"', { encoding: 'utf8' })
  .trim()
  .split('\n')
  .filter(existsSync);
const sources = files.map(file =>
  ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true),
);

const isTable = (file: string) =>
  /^app\/(i18n\/|config\/AppImages|.*\/(texts|endpoints)\.ts$)/.test(file) && !file.includes('.test.');

const used = new Set<string>();
const named: { place: string; name: string }[] = [];

const isStyle = ({ parent: { parent } }: ts.PropertyAssignment) =>
  ts.isCallExpression(parent) && parent.expression.getText().endsWith('StyleSheet.create');

/** True for an action in a worker's declaration, such as `latest(actions.getTrucks, …)`: that isn't sending it. */
function isServed(node: ts.Node): boolean {
  const { parent } = node;
  if (ts.isPropertyAccessExpression(parent)) return isServed(parent);
  return (
    ts.isCallExpression(parent) &&
    /^(latest|leading|every|updates|creates|sends|transitions|deletes)$/.test(parent.expression.getText())
  );
}

const sent = new Set<string>();
const sentByTests = new Set<string>();
const actions: typeof named = [];

function noteAction(node: ts.Identifier, { fileName }: ts.SourceFile) {
  const { parent, text: name } = node;
  const isMade = ts.isVariableDeclaration(parent) && parent.name === node;
  if (isMade && /\/(actions|requests|unusedRequests)\.ts$/.test(fileName)) {
    if (parent.initializer && ts.isCallExpression(parent.initializer))
      actions.push({ place: fileName, name });
  } else if (!ts.isImportSpecifier(parent) && !isServed(node)) {
    if (/^app\/(?!.*\.test\.)/.test(fileName)) sent.add(name);
    else if (fileName === 'tests/unusedRequests.test.ts') sentByTests.add(name);
  }
}

for (const source of sources) {
  const visit = (node: ts.Node) => {
    ts.forEachChild(node, visit);
    if (ts.isIdentifier(node)) noteAction(node, source);
    else if (!ts.isStringLiteral(node)) return;
    const { parent, text: name } = node;
    if (!ts.isPropertyAssignment(parent) || parent.name !== node) used.add(name);
    else if (isTable(source.fileName) || isStyle(parent)) {
      const { line } = source.getLineAndCharacterOfPosition(node.getStart());
      named.push({ place: `${source.fileName}:${line + 1}`, name });
    }
  };
  visit(source);
}

const unused = [
  ...named.filter(({ name }) => !used.has(name)),
  ...actions.filter(
    ({ place, name }) => !sent.has(name) && (place.endsWith('/requests.ts') || !sentByTests.has(name)),
  ),
];
for (const { place, name } of unused) console.log(`${place} ${name}`);
process.exitCode = unused.length ? 1 : 0;
