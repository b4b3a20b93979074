/**
 * Draws the app's pictures from the icon package: the named pictures with their table `images`, and the icons and the
 * splash screen for phone builds. Runs after each install, as the files aren't committed.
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

// A getter loads the picture when it is first shown, as the app needs only a few pictures at the start.
const asFile: Row = ({ key, file }) => `get ${key}() { return require('./${file}') as number; }`;
const inCode: Row = ({ key, art }) => `${key}: { uri: ${JSON.stringify(addressOf(art))} }`;
const inCodeLater: Row = ({ key, file }) =>
  `get ${key}() { return arrived.${key} ?? (require('./${file}') as number); }`;

const table = (name: string, drawn: Picture[], row: Row) =>
  `export const ${name} = {\n${drawn.map(picture => `  ${row(picture)},\n`).join('')}};\n`;

/** Whether the picture belongs to the frame around the screens, such as the tabs and the title bar. */
const isFrame = ({ file }: Picture) =>
  /^([^/]+|(nav-bar-icons|tab-icons|workbench|error-status)\/.+|other-icons\/(checkbox|icon_message).*)$/.test(
    file,
  );

// A browser would fetch each picture separately when it is first shown. So the browser app has them in its code: those
// of the frame load at the start, all others together with the first screen.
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

/** A data URL that contains the whole picture. */
function addressOf(art: Picture['art']): string {
  if (typeof art !== 'string') return `data:image/gif;base64,${art.toString('base64')}`;
  return `data:image/svg+xml,${art.replaceAll('"', "'").replace(/[%#<>]/g, encodeURIComponent)}`;
}

/** Writes pictures and the tables that list them into a folder, and deletes all other files there. */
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

/** Writes a file only if its content has changed, so that a running bundler doesn't rebuild the app. */
function write(path: string, content: string | Buffer): void {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}
