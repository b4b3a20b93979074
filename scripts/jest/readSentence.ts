import type { Sentence } from '@/kit/sentence/sentence';

/** The wording of a contract as a reader sees it. */
export const readSentence = (pieces: Sentence): string => pieces.map(({ text }) => text).join('');
