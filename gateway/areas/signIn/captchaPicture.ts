import { crc32, deflateSync } from 'node:zlib';

/** The digits 0 to 9 as bitmaps of five rows. Each row has three dots, which are written as one octal digit. */
const GLYPHS = ['75557', '26227', '71747', '71717', '55711', '74717', '74757', '71111', '75757', '75717'];
const DOT = 8;
const MARGIN = 12;

function chunk(type: string, content: Uint8Array): Buffer {
  const body = Buffer.concat([Buffer.from(type), content]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(content.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** The digits as a black and white PNG in a data address, which every image view can show. */
export function captchaPicture(digits: string): string {
  const lines = [0, 1, 2, 3, 4].map(row =>
    [...digits]
      .map(digit => Number(GLYPHS[Number(digit)]?.[row]).toString(2).padStart(3, '0'))
      .join('0')
      .replace(/./g, dot => dot.repeat(DOT)),
  );
  const width = (lines[0]?.length ?? 0) + 2 * MARGIN;
  const height = 5 * DOT + 2 * MARGIN;
  const rowBytes = Math.ceil(width / 8);

  const pixels = Buffer.alloc(height * (1 + rowBytes), 0xff);
  for (let y = 0; y < height; y++) {
    const start = y * (1 + rowBytes);
    pixels[start] = 0;
    const line = lines[Math.floor((y - MARGIN) / DOT)] ?? '';
    [...line].forEach((dot, x) => {
      const at = MARGIN + x;
      if (dot === '1') pixels[start + 1 + (at >> 3)]! &= ~(0x80 >> (at & 7));
    });
  }

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header[8] = 1;
  const png = Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${png.toString('base64')}`;
}
