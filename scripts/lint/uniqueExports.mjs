import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { APP, GATEWAY } from './importTarget.mjs';

/** Browser twins share their names, feature tables are all called `routes`, and endpoints are reached by their group. */
const OTHERS = /\.(test|web)\.tsx?$|[/\\]routes\.ts$|[/\\]api[/\\]catalog[/\\]/;
const EXPORT = /^export (?:async )?(?:const|function|class|interface|type|enum) (\w+)/gm;

/** The files in a folder that export each name. */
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

/** One name for one thing: what two files of the app, or of the gateway, export under the same name gets mixed up. */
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
          const message = `${path.relative(folder, other)} exports another ${id.name}. Find a name of its own for one of them.`;
          context.report({ node: id, message });
        }
      },
    };
  },
};
