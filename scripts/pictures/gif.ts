/** The pixels of a picture, row by row, as positions in the palette. */
type Frame = Uint8Array;

interface Animation {
  size: number;
  /** Up to 16 colours as [red, green, blue]; the first one is transparent. */
  palette: readonly (readonly [number, number, number])[];
  frames: readonly Frame[];
  /** Hundredths of a second. */
  delay: number;
}

const CODE_SIZE = 4;

/** An endless animation. Phones can't play an animated SVG, and their build tools stop an animated PNG from moving. */
export function gif({ size, palette, frames, delay }: Animation): Buffer {
  const colours = Array.from({ length: 2 ** CODE_SIZE }, (_, index) => palette[index] ?? [0, 0, 0]);
  const word = (value: number) => [value & 255, value >> 8];
  return Buffer.concat([
    Buffer.from('GIF89a'),
    Buffer.from([...word(size), ...word(size), 0xf0 | (CODE_SIZE - 1), 0, 0, ...colours.flat()]),
    Buffer.from([0x21, 0xff, 11]),
    Buffer.from('NETSCAPE2.0'),
    Buffer.from([3, 1, 0, 0, 0]),
    ...frames.flatMap(frame => [
      Buffer.from([0x21, 0xf9, 4, 0b1001, ...word(delay), 0, 0]),
      Buffer.from([0x2c, 0, 0, 0, 0, ...word(size), ...word(size), 0, CODE_SIZE]),
      blocks(compress(frame)),
    ]),
    Buffer.from([0x3b]),
  ]);
}

/** LZW with codes that grow from 5 to 12 bits. */
function compress(frame: Frame): number[] {
  const clear = 2 ** CODE_SIZE;
  const bytes: number[] = [];
  let bits = 0;
  let buffer = 0;
  let width = CODE_SIZE + 1;
  let next = clear + 2;
  let known = new Map<number, number>();

  const write = (code: number) => {
    buffer |= code << bits;
    for (bits += width; bits >= 8; bits -= 8, buffer >>>= 8) bytes.push(buffer & 255);
  };

  write(clear);
  let run = frame[0] ?? 0;
  for (const colour of frame.subarray(1)) {
    const longer = (run << 8) | colour;
    const code = known.get(longer);
    if (code !== undefined) {
      run = code;
      continue;
    }
    write(run);
    if (next === 4096) {
      write(clear);
      width = CODE_SIZE + 1;
      next = clear + 2;
      known = new Map();
    } else {
      if (next === 2 ** width) width += 1;
      known.set(longer, next++);
    }
    run = colour;
  }
  write(run);
  write(clear + 1);
  if (bits > 0) bytes.push(buffer & 255);
  return bytes;
}

function blocks(bytes: number[]): Buffer {
  const parts: number[] = [];
  for (let at = 0; at < bytes.length; at += 255) {
    const block = bytes.slice(at, at + 255);
    parts.push(block.length, ...block);
  }
  return Buffer.from([...parts, 0]);
}
