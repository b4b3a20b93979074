import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { APP } from './importTarget.mjs';
import { keptExports } from './keptExports.mjs';

const ROOT = path.join(APP, '..');
const OWN_TWIN = /\.web(?=\.tsx?$)/;
const IS_TEST = /\.test\.tsx?$/;

/** Which files speak of a name, and how often: enough to tell what nobody uses. */
function readWords() {
  const files = new Map();
  for (const folder of ['app', 'gateway', 'scripts', 'e2e']) {
    for (const name of readdirSync(path.join(ROOT, folder), { recursive: true, encoding: 'utf8' })) {
      if (!/\.(tsx?|m?js)$/.test(name)) continue;
      const file = path.join(ROOT, folder, name);
      for (const word of readFileSync(file, 'utf8').match(/\w+/g) ?? []) {
        const users = files.get(word) ?? files.set(word, new Map()).get(word);
        users.set(file, (users.get(file) ?? 0) + 1);
      }
    }
  }
  return files;
}

let words;

/** What is exported and used by no other file is private, or dead. Tests alone keep nothing alive. */
export const usedExports = {
  create(context) {
    const own = context.filename;
    if (IS_TEST.test(own) || OWN_TWIN.test(own)) return {};
    words ??= readWords();
    const twin = own.replace(OWN_TWIN, '');
    return {
      ExportNamedDeclaration({ declaration, exportKind }) {
        if (exportKind === 'type') return;
        const ids = declaration?.declarations?.map(({ id }) => id) ?? [declaration?.id];
        for (const id of ids) {
          if (!id?.name || keptExports.has(id.name)) continue;
          const users = [...(words.get(id.name) ?? [])].filter(
            ([file]) => file.replace(OWN_TWIN, '') !== twin && !file.endsWith('keptExports.mjs'),
          );
          const isUsedHere = (words.get(id.name)?.get(own) ?? 0) > 1;
          if (users.some(([file]) => isUsedHere || !IS_TEST.test(file))) continue;
          const message = isUsedHere
            ? `No other file uses ${id.name}: it needs no export.`
            : `Nothing uses ${id.name}. Remove it, or say in keptExports.mjs why it stays.`;
          context.report({ node: id, message });
        }
      },
    };
  },
};
