import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { APP, GATEWAY } from './importTarget.mjs';

/** Exempt are tests, browser versions, the `routes` of each feature, and endpoints, which are called by their group. */
const OTHERS = /\.(test|web)\.tsx?$|[/\\]routes\.ts$|[/\\]api[/\\]catalog[/\\]/;
const EXPORT = /^export (?:async )?(?:const|function|class|interface|type|enum) (\w+)/gm;

/** For each exported name, the files in the folder that export it. */
function readExports(folder) {
  const files = new Map();
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = path.join(folder, name);
    if (!/\.tsx?$/.test(file) || OTHERS.test(file)) continue;
    for (const [, exported] of readFileSync(file, 'utf8').matchAll(EXPORT)) {
      files.set(exported, new Set(files.get(exported)).add(file));
    }
  }
  return files;
}

const read = new Map();

/** Reports a name that two files of the app export, or two of the gateway, as it is easy to import the wrong one. */
export const uniqueExports = {
  create(context) {
    const own = context.filename;
    if (OTHERS.test(own)) return {};
    const folder = own.startsWith(GATEWAY) ? GATEWAY : APP;
    if (!read.has(folder)) read.set(folder, readExports(folder));
    const exports = read.get(folder);
    return {
      ExportNamedDeclaration({ declaration }) {
        const ids = declaration?.declarations?.map(({ id }) => id) ?? [declaration?.id];
        for (const id of ids) {
          const other = [...(exports.get(id?.name) ?? [])].find(file => file !== own);
          if (!other) continue;
          const message = `${path.relative(folder, other)} exports the name "${id.name}", too. Rename one of them.`;
          context.report({ node: id, message });
        }
      },
    };
  },
};
