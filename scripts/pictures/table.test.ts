/** @jest-environment node */
import { Resvg } from '@resvg/resvg-js';
import { uniqBy } from 'es-toolkit';
import { libraryPictures } from './libraryTable';
import { debugPictures, pictures } from './table';

// Loading the table already fails on an icon that the package lacks or a word that the font cannot write.

const files = uniqBy(pictures, ({ file }) => file);

test('each picture has a name of its own, and different drawings have different files', () => {
  expect(uniqBy(pictures, ({ key }) => key)).toHaveLength(pictures.length);
  expect(uniqBy(pictures, ({ file, art }) => `${file} ${String(art)}`)).toHaveLength(files.length);
});

test('file names are still unique after an Android build has simplified them', () => {
  const androidName = (file: string) =>
    file
      .replace(/\.\w+$/, '')
      .toLowerCase()
      .replace(/\//g, '_')
      .replace(/[^a-z0-9_]/g, '');
  expect(uniqBy(files, ({ file }) => androidName(file))).toHaveLength(files.length);
});

test('every drawing is complete and uses only what phones can show', () => {
  for (const { key, art } of [...pictures, ...libraryPictures, ...debugPictures]) {
    if (typeof art !== 'string') continue;
    expect([key, new Resvg(art, { font: { loadSystemFonts: false } }).getBBox()]).toEqual([
      key,
      expect.anything(),
    ]);
    expect([key, /<(text|filter|style|pattern|image|use)|currentColor|NaN|undefined/.exec(art)]).toEqual([
      key,
      null,
    ]);
  }
});
