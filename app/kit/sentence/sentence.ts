/** What a piece of a contract's wording is: fixed, filled in, to be heeded, or what it is about. */
type Kind = 'text' | 'value' | 'emphasis' | 'subject';

interface Piece {
  text: string;
  kind: Kind;
}

/** Wording of a contract with what was agreed filled in. */
export type Sentence = readonly Piece[];

type Value = string | number | null | undefined;

const piece =
  (kind: Kind) =>
  (text: Value): Sentence =>
    text == null || text === '' ? [] : [{ kind, text: String(text) }];

export const plain = piece('text');
export const emphasis = piece('emphasis');
export const subject = piece('subject');
const value = piece('value');

const isSentence = (filled: Value | Sentence): filled is Sentence => Array.isArray(filled);

/** Reads as the contract does: sentence`每月 ${day} 号为对账日`. A missing value leaves its place empty. */
export const sentence = (texts: TemplateStringsArray, ...filled: (Value | Sentence)[]): Sentence =>
  texts.flatMap((text, index) => {
    const next = filled[index];
    return [...plain(text), ...(isSentence(next) ? next : value(next))];
  });
