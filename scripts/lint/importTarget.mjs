import path from 'node:path';

export const APP = path.join(import.meta.dirname, '../../app');
export const GATEWAY = path.join(import.meta.dirname, '../../gateway');

/** What a file is called in a folder, with the same separators on all systems. */
export const nameIn = (folder, file) => path.relative(folder, file).replaceAll(path.sep, '/');

/** Where an import leads, without the file's ending; nothing for a package. */
export function importTarget(file, source) {
  if (source.startsWith('.')) return path.resolve(path.dirname(file), source);
  if (source.startsWith('@/')) return path.join(APP, source.slice(2));
  return /^@(gateway|tests)\//.test(source) ? path.join(APP, '..', source) : undefined;
}
