/** Draws all pictures on one sheet, both large and at the size of a small icon, so that they can be compared. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { groupBy } from 'es-toolkit';
import { grey, ink, white } from './palette';
import { svg } from './svg';
import { libraryPictures } from './libraryTable';
import { pictures, type Picture } from './table';

const COLUMNS = 8;
const CELL = { width: 150, height: 92 };
const LARGE = { width: 88, height: 60 };
const SMALL = 22;
const PIXEL_RATIO = 2;
const NEARLY_WHITE = /^#([EF][\dA-F]){3}$/i;

const folderOf = ({ file }: Picture) => (file.includes('/') ? file.slice(0, file.indexOf('/')) : 'images');

function cell(picture: Picture, x: number, y: number): string {
  const { key, art } = picture;
  const light =
    typeof art !== 'string' || (art.match(/#\w{6}/g) ?? []).every(colour => NEARLY_WHITE.test(colour));
  const box = (left: number, top: number, width: number, height: number) =>
    `<image x="${left}" y="${top}" width="${width}" height="${height}" href="${dataAddress(art, height)}"/>`;
  return [
    `<rect x="${x + 2}" y="${y + 2}" width="${CELL.width - 4}" height="${CELL.height - 4}" rx="4" fill="${light ? '#4D4D4D' : white}" stroke="#EEEEEE"/>`,
    box(x + 10, y + 8, LARGE.width, LARGE.height),
    box(x + 112, y + 27, SMALL, SMALL),
    `<text x="${x + CELL.width / 2}" y="${y + 82}" font-size="9.5" text-anchor="middle" fill="${light ? white : ink}">${key}</text>`,
  ].join('');
}

function dataAddress(art: Picture['art'], height: number): string {
  if (typeof art !== 'string') return `data:image/gif;base64,${art.toString('base64')}`;
  const drawn = new Resvg(art, {
    fitTo: { mode: 'height', value: height * PIXEL_RATIO },
    font: { loadSystemFonts: false },
  });
  return `data:image/png;base64,${drawn.render().asPng().toString('base64')}`;
}

const shapes: string[] = [];
let top = 0;
for (const [folder, members] of [
  ...Object.entries(groupBy(pictures, folderOf)),
  ['app-components', libraryPictures] as const,
]) {
  shapes.push(`<text x="6" y="${top + 20}" font-size="13" fill="${grey}">${folder}</text>`);
  top += 28;
  members.forEach((picture, index) =>
    shapes.push(
      cell(picture, (index % COLUMNS) * CELL.width, top + Math.floor(index / COLUMNS) * CELL.height),
    ),
  );
  top += Math.ceil(members.length / COLUMNS) * CELL.height;
}

const sheet = svg(COLUMNS * CELL.width, top, `<rect width="100%" height="100%" fill="${white}"/>`, ...shapes);
const target = join(__dirname, '../../build/pictures/sheet.png');
mkdirSync(join(target, '..'), { recursive: true });
writeFileSync(
  target,
  new Resvg(sheet, {
    fitTo: { mode: 'zoom', value: PIXEL_RATIO },
    font: { defaultFontFamily: 'DejaVu Sans' },
  })
    .render()
    .asPng(),
);
console.log(target);
