import { Resvg } from '@resvg/resvg-js';
import { place } from './svg';

const FONT =
  require.resolve('@expo-google-fonts/zcool-qingke-huangyou/400Regular/ZCOOLQingKeHuangYou_400Regular.ttf');
const DRAWN_SIZE = 100;

/** Words as outlines, centred on x, y, as phones can't draw text inside a picture. */
export function lettering(
  words: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  spacing = 0,
): string {
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="200"><text x="50" y="120" font-size="${DRAWN_SIZE}" letter-spacing="${spacing}">${words}</text></svg>`;
  const drawn = new Resvg(text, { font: { loadSystemFonts: false, fontFiles: [FONT] } });
  const box = drawn.getBBox();
  const outline = /\sd="([^"]+)"/.exec(drawn.toString())?.[1];
  if (!box || !outline) throw new Error(`The picture font cannot write "${words}"`);

  const scale = size / DRAWN_SIZE;
  const path = outline.replace(/-?\d+\.\d+/g, number => String(Math.round(Number(number) * 10) / 10));
  return place(
    `<path d="${path}"/>`,
    x - (box.x + box.width / 2) * scale,
    y - (box.y + box.height / 2) * scale,
    scale,
    colour,
  );
}
