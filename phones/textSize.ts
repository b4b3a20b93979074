import type { View } from './Screen';

interface Letter {
  char: string;
  width: number;
  height: number;
}

interface Font {
  fontSize?: number;
  lineHeight?: number;
}

/** A letter's width as a share of the font size. Chinese letters are square, others roughly as in Android's font. */
function relativeWidth(char: string): number {
  if (char > '\u2e7f') return 1;
  if (/[\s.,:;'!|()/ijlt-]/.test(char)) return 0.3;
  return /[A-Zmw%@&]/.test(char) ? 0.7 : 0.57;
}

const lettersOf = (text: string, { fontSize = 14, lineHeight = 1.4 * fontSize }: Font): Letter[] =>
  Array.from(text, char => ({ char, width: relativeWidth(char) * fontSize, height: lineHeight }));

/** The letters of a text. For an input: those of the entered text, or else of the placeholder. */
export function lettersIn({ props, children }: View, outer: Font = {}): Letter[] {
  const { fontSize = outer.fontSize, lineHeight = outer.lineHeight } = props as Font;
  const font = { fontSize, lineHeight };
  const text = props.text || props.placeholder;
  return typeof text === 'string' ? lettersOf(text, font) : children.flatMap(child => lettersIn(child, font));
}

/** Phones don't break a line between these characters. */
const WORD = /[\w.,:]/;

/** The size of a text that wraps at `maxWidth`, and shows at most `maxLines` lines. */
export function textSize(letters: Letter[], maxWidth = Infinity, maxLines = Infinity) {
  const lines = [{ width: 0, height: 0 }];
  const add = (part: Letter[]): void => {
    const width = part.reduce((sum, letter) => sum + letter.width, 0);
    let line = lines.at(-1)!;
    if (line.width + width > maxWidth + 0.1) {
      // A word that is longer than a line is broken anywhere.
      if (part.length > 1 && width > maxWidth) return part.forEach(letter => add([letter]));
      if (line.width > 0) lines.push((line = { width: 0, height: 0 }));
    }
    line.width += width;
    line.height = Math.max(line.height, ...part.map(({ height }) => height));
  };
  let word: Letter[] = [];
  for (const letter of letters) {
    if (WORD.test(letter.char)) {
      word.push(letter);
      continue;
    }
    add(word);
    word = [];
    if (letter.char === '\n') lines.push({ width: 0, height: letter.height });
    else add([letter]);
  }
  add(word);
  const shown = lines.slice(0, maxLines);
  return {
    lines: lines.length,
    width: Math.max(...shown.map(({ width }) => width)),
    height: shown.reduce((sum, { height }) => sum + height, 0),
  };
}
