/**
 * The kinds of pieces in a contract's wording: fixed text, a value that was filled in, an important note, or the
 * subject.
 */
type PieceKind = 'text' | 'value' | 'emphasis' | 'subject';

interface Piece {
  text: string;
  kind: PieceKind;
}

/** The wording of a contract, with the agreed values filled in. */
export type Sentence = readonly Piece[];

type Value = string | number | null | undefined;

const piece =
  (kind: PieceKind) =>
  (text: Value): Sentence =>
    text == null || text === '' ? [] : [{ kind, text: String(text) }];

export const plain = piece('text');
export const emphasis = piece('emphasis');
export const subject = piece('subject');
const value = piece('value');

const isSentence = (filled: Value | Sentence): filled is Sentence => Array.isArray(filled);

/** Writes the wording of a contract: sentence`每月 ${day} 号为对账日`. Missing values are left out. */
export const sentence = (texts: TemplateStringsArray, ...filled: (Value | Sentence)[]): Sentence =>
  texts.flatMap((text, index) => {
    const next = filled[index];
    return [...plain(text), ...(isSentence(next) ? next : value(next))];
  });
