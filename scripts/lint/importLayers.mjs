import { APP, importTarget, nameIn } from './importTarget.mjs';

/** Top layer first. A file may import from its own layer and those below. Files outside all layers are above them. */
const LAYERS = [
  ['navigation'],
  ['pages'],
  ['modules'],
  ['modules/component'],
  ['kit'],
  ['app-components'],
  ['form'],
  // The form shows some of these icons, too.
  ['VyComponent', 'app-components/icons'],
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

/** The message for an import that isn't allowed. Both paths are relative to app/. */
function importFault(from, to) {
  if (to.startsWith('..')) return 'Files in app/ must not import anything from outside that folder.';
  if (layerOf(to) < layerOf(from))
    return 'A file may import only from its own layer and the layers below it. See "Folders" in ARCHITECTURE.md.';
  if (areApart(from, to)) {
    return 'A feature must not import from another feature. Move what both need to modules/component.';
  }
  return undefined;
}

/** Keeps layers and features apart. Checks every kind of import and re-export. */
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
