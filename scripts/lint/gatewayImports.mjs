import path from 'node:path';
import { APP, GATEWAY, importTarget, nameIn } from './importTarget.mjs';

/** Files that all areas import. createModel.ts isn't one of them, as it imports the records of the areas. */
const BASE = /^(model\/(?!createModel)|refuse|lists|locks)/;

const isIn = (folder, file) => file.startsWith(folder + path.sep);

/** The message for an import that the gateway may not have. Imports of types are always allowed. */
function importFault(file, target) {
  if (isIn(APP, target) && /^(modules|kit|form|pages)\//.test(nameIn(APP, target)))
    return 'The gateway simulates the servers: if it used the rules of the app, it would repeat their mistakes. Import only types. Codes and labels for both belong in app/config/enums/.';
  const name = nameIn(GATEWAY, target);
  if (isIn(GATEWAY, target) && BASE.test(nameIn(GATEWAY, file)) && !BASE.test(name))
    return 'All areas import this file, so it must not import from any of them.';
  return undefined;
}

/** Keeps the local gateway independent of the app's rules, and its shared files independent of its areas. */
export const gatewayImports = {
  create: context => ({
    ImportDeclaration(node) {
      const { source, specifiers, importKind } = node;
      if (importKind === 'type' || specifiers.every(({ importKind: kind }) => kind === 'type')) return;
      const target = importTarget(context.filename, source.value);
      const message = target && importFault(context.filename, target);
      if (message) context.report({ node: source, message });
    },
  }),
};
