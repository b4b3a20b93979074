import path from 'node:path';

export const APP = path.join(import.meta.dirname, '../../app');
export const GATEWAY = path.join(import.meta.dirname, '../../gateway');

/** A file's path relative to a folder, with "/" on all systems. */
export const nameIn = (folder, file) => path.relative(folder, file).replaceAll(path.sep, '/');

/** The path of the imported file, without its extension; undefined for a package. */
export function importTarget(file, source) {
  if (source.startsWith('.')) return path.resolve(path.dirname(file), source);
  if (source.startsWith('@/')) return path.join(APP, source.slice(2));
  return /^@(gateway|tests)\//.test(source) ? path.join(APP, '..', source) : undefined;
}
