/**
 * Draws the app's pictures from the icon package: the named pictures with their table `images`, and the
 * icons and splash screen that the phones' builds ask for. Runs after each install; the files are not kept.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { logo, logoForeground } from './logo';
import { pictures } from './table';

const ROOT = join(__dirname, '../..');
const IMAGES = join(ROOT, 'app/VyComponent/common/images');
const BUILD = join(ROOT, 'build/pictures');

const rows = pictures.map(({ key, file }) => `  ${key}: require('./${file}') as number,`);
const table = `// Written by scripts/pictures/draw.ts. Change the table beside it instead.
export const images = {
${rows.join('\n')}
};

export type PictureName = keyof typeof images;
`;

const files = new Map<string, string | Buffer>([
  ...pictures.map(({ file, art }) => [file, art] as const),
  ['images.ts', table],
]);

for (const [file, content] of files) write(join(IMAGES, file), content);
for (const file of readdirSync(IMAGES, { recursive: true, encoding: 'utf8' }))
  if (/\.\w+$/.test(file) && !files.has(file.replaceAll('\\', '/'))) rmSync(join(IMAGES, file));

const png = (svg: string) => new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
write(join(BUILD, 'icon.png'), png(logo(1024, 0)));
write(join(BUILD, 'adaptive-icon.png'), png(logoForeground(1024)));
write(join(BUILD, 'splash.png'), png(logo(480)));

/** An unchanged file is left alone, so that a running bundler does not build again. */
function write(path: string, content: string | Buffer): void {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}
