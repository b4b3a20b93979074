/**
 * Draws the app's pictures from the icon package: the named pictures with their table `images`, and the
 * icons and splash screen that the phones' builds ask for. Runs after each install; the files are not kept.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { logo, logoForeground } from './logo';
import { libraryPictures } from './libraryTable';
import { type Picture, pictures } from './table';

const ROOT = join(__dirname, '../..');
const BUILD = join(ROOT, 'build/pictures');

drawTable('app/VyComponent/common/images', 'images', pictures, 'PictureName');
drawTable('app/app-components/icons', 'Icons', libraryPictures);

const png = (svg: string) => new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
write(join(BUILD, 'icon.png'), png(logo(1024, 0)));
write(join(BUILD, 'adaptive-icon.png'), png(logoForeground(1024)));
write(join(BUILD, 'splash.png'), png(logo(480)));

/** Writes pictures into a folder of their own, with the table that names them. */
function drawTable(folder: string, name: string, drawn: Picture[], keys?: string): void {
  // Each picture's module runs when the picture is first drawn: a start needs few of them.
  const rows = drawn.map(({ key, file }) => `  get ${key}() { return require('./${file}') as number; },`);
  const table = `// Written by scripts/pictures/draw.ts. Change the table beside it instead.
export const ${name} = {
${rows.join('\n')}
};
${keys ? `\nexport type ${keys} = keyof typeof ${name};\n` : ''}`;
  const files = new Map<string, string | Buffer>([
    ...drawn.map(({ file, art }) => [file, art] as const),
    [`${name}.ts`, table],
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
