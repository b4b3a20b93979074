import { APP, importTarget, nameIn } from './importTarget.mjs';

/** Top layer first. A file imports from its own layer and from those below it. What stands in none is above all. */
const LAYERS = [
  ['navigation'],
  ['pages'],
  ['modules'],
  ['modules/component'],
  ['kit'],
  ['app-components', 'form', 'VyComponent'],
  ['stores', 'api', 'services'],
  ['platform', 'config'],
];

const isIn = (folder, file) => `${file}/`.startsWith(`${folder}/`);
const layerOf = file => LAYERS.findLastIndex(layer => layer.some(folder => isIn(folder, file)));

/** The folder of the feature that a file belongs to. */
const featureOf = file =>
  /^modules\/(merchantInformation\/pages\/)?(?!component\/)[^/]+(?=\/)/.exec(file)?.[0];

function areApart(from, to) {
  const [own, other] = [featureOf(from), featureOf(to)];
  return own && other && !isIn(own, other) && !isIn(other, own);
}

/** What is wrong with an import between two files of the app, told by their paths in it. */
function importFault(from, to) {
  if (to.startsWith('..')) return 'The app imports nothing from outside its folder.';
  if (layerOf(to) < layerOf(from)) return 'Imports point down the layers, never up. See ARCHITECTURE.md.';
  if (areApart(from, to)) {
    return 'A feature does not reach into another one. What two features share moves down to modules/component.';
  }
  return undefined;
}

/** Keeps the layers and the features apart, however an import is written. */
export const importLayers = {
  create(context) {
    const check = ({ source }) => {
      const target = typeof source?.value === 'string' && importTarget(context.filename, source.value);
      const message = target && importFault(nameIn(APP, context.filename), nameIn(APP, target));
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
