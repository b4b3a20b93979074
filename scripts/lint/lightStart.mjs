import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { APP, importTarget, nameIn } from './importTarget.mjs';

/** Code that must not load at the start: the screens of features, except the login, and their building blocks. */
const LATER = [
  /^modules\/(?!component\/|user\/pages\/Login\/|user\/agreements)[^/]+\/(?!routes$)/,
  /^modules\/component\/party\//,
  /^kit\/(InfoCard|filters|choosing)\//,
  /^kit\/screen\/(ListPage|DetailScreen|FormScreen)$/,
  /^form\/(Form|fieldTypes)$/,
  /^VyComponent\/base\/VyFlatList$/,
  /^config\/regions\//,
];

const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts'];
const IMPORT = /^(?:import|export) (?!type )(?:[^;']+ from )?'([^']+)';/gm;
const ONLY_TYPES = /^import \{(\s*type \w+,?)+\s*\} from/;

/** All files that the app's entry imports, directly or not, except by `import()`. They load before the first screen. */
function readStart() {
  const files = new Set([path.join(APP, 'index.ts')]);
  for (const file of files) {
    for (const [statement, source] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
      const target = !ONLY_TYPES.test(statement) && importTarget(file, source);
      if (target)
        ENDINGS.map(ending => target + ending).forEach(found => existsSync(found) && files.add(found));
    }
  }
  return files;
}

let start;

/** Keeps the code that loads at the start small. Otherwise it would grow with each feature. */
export const lightStart = {
  create(context) {
    start ??= readStart();
    if (!start.has(context.filename)) return {};
    const check = node => {
      const { source, specifiers = [] } = node;
      const isType = node.importKind === 'type' || node.exportKind === 'type';
      if (
        !source ||
        isType ||
        (specifiers.length && specifiers.every(({ importKind }) => importKind === 'type'))
      )
        return;
      const target = importTarget(context.filename, source.value);
      const name = target && nameIn(APP, target);
      if (!name || !LATER.some(later => later.test(name))) return;
      const message =
        'The app loads this file at the start, so the imported one would load before the first screen, too. Use import().';
      context.report({ node: source, message });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
