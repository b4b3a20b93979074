import path from 'node:path';
import { APP, GATEWAY, importTarget, nameIn } from './importTarget.mjs';

/** The base that all areas stand on; only the model as a whole knows their records. */
const BASE = /^(model\/(?!createModel)|refuse|lists|locks)/;

const isIn = (folder, file) => file.startsWith(folder + path.sep);

/** What is wrong with an import of the gateway that brings more than types. */
function importFault(file, target) {
  if (isIn(APP, target) && /^(modules|kit|form|pages)\//.test(nameIn(APP, target)))
    return 'The gateway plays the servers: with rules of the app it would confirm their faults. Take types only; codes and words for both stand in app/config/enums/.';
  const name = nameIn(GATEWAY, target);
  if (isIn(GATEWAY, target) && BASE.test(nameIn(GATEWAY, file)) && !BASE.test(name))
    return 'Areas stand on this file, so it imports none of them.';
  return undefined;
}

/** Keeps the local gateway apart from the app that it serves, and its base below its areas. */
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
