/**
 * Draws the app's pictures from the icon package: the named pictures with their table `images`, and the
 * icons and splash screen that the phones' builds ask for. Runs after each install; the files are not kept.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { logo, logoForeground } from './logo';
import { libraryPictures } from './libraryTable';
import { debugPictures, type Picture, pictures } from './table';

const ROOT = join(__dirname, '../..');
const BUILD = join(ROOT, 'build/pictures');

type Row = (picture: Picture) => string;

// Each picture's module runs when the picture is first drawn: a start needs few of them.
const asFile: Row = ({ key, file }) => `get ${key}() { return require('./${file}') as number; }`;
const inCode: Row = ({ key, art }) => `${key}: { uri: ${JSON.stringify(addressOf(art))} }`;
const inCodeLater: Row = ({ key, file }) =>
  `get ${key}() { return arrived.${key} ?? (require('./${file}') as number); }`;

const table = (name: string, drawn: Picture[], row: Row) =>
  `export const ${name} = {\n${drawn.map(picture => `  ${row(picture)},\n`).join('')}};\n`;

/** What the app shows around its screens. */
const isFrame = ({ file }: Picture) =>
  /^([^/]+|(nav-bar-icons|tab-icons|workbench|error-status)\/.+|other-icons\/(checkbox|icon_message).*)$/.test(
    file,
  );

// A browser would fetch each picture by itself when it is first drawn. So it has them in code: those of the frame come
// with the start, the others in one go with the first screen.
drawFolder('app/VyComponent/common/images', pictures, {
  'images.ts': `${table('images', pictures, asFile)}\nexport type PictureName = keyof typeof images;\n`,
  'images.web.ts':
    `import { arrived } from '../../base/picture/loadPictures.web';\n\n` +
    table('images', pictures, picture => (isFrame(picture) ? inCode : inCodeLater)(picture)),
  'later.ts': table(
    'pictures',
    pictures.filter(picture => !isFrame(picture)),
    inCode,
  ),
});
drawFolder('app/app-components/icons', libraryPictures, {
  'Icons.ts': table('Icons', libraryPictures, asFile),
  'Icons.web.ts': table('Icons', libraryPictures, inCode),
});

drawFolder('app/debugging/pictures', debugPictures, {});

const png = (svg: string) => new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
write(join(BUILD, 'icon.png'), png(logo(1024, 0)));
write(join(BUILD, 'adaptive-icon.png'), png(logoForeground(1024)));
write(join(BUILD, 'splash.png'), png(logo(480)));

/** An address that holds the whole picture. */
function addressOf(art: Picture['art']): string {
  if (typeof art !== 'string') return `data:image/gif;base64,${art.toString('base64')}`;
  return `data:image/svg+xml,${art.replaceAll('"', "'").replace(/[%#<>]/g, encodeURIComponent)}`;
}

/** Writes pictures into a folder of their own, with the tables that name them. */
function drawFolder(folder: string, drawn: Picture[], tables: Record<string, string>): void {
  const head = '// Written by scripts/pictures/draw.ts. Change the table beside it instead.\n';
  const files = new Map<string, string | Buffer>([
    ...drawn.map(({ file, art }) => [file, art] as const),
    ...Object.entries(tables).map(([file, code]) => [file, head + code] as const),
  ]);
  for (const [file, content] of files) write(join(ROOT, folder, file), content);
  for (const file of readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' }))
    if (/\.\w+$/.test(file) && !files.has(file.replaceAll('\\', '/'))) rmSync(join(ROOT, folder, file));
}

/** An unchanged file is left alone, so that a running bundler does not build again. */
function write(path: string, content: string | Buffer): void {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}
