/** Machines enter a site (进场) and leave it (退场) in the same steps. */
export type Direction = 'enter' | 'exit';

/** The differences that concern every step. Each step has a table of its own for the rest. */
interface DirectionTerms {
  word: '进场' | '退场';
  /** The names of the id of an application, a notice and a confirmation, in records and screen parameters. */
  ids: { apply: string; notice: string; confirmation: string };
}

export const DIRECTIONS = {
  enter: {
    word: '进场',
    ids: { apply: 'enterApplyId', notice: 'enterNoticeId', confirmation: 'enterConfirmId' },
  },
  exit: {
    word: '退场',
    ids: { apply: 'exitApplyId', notice: 'exitNoticeId', confirmation: 'exitConfirmId' },
  },
} as const satisfies Record<Direction, DirectionTerms>;
