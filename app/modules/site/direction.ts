/** Machines come to a site and leave it by the same steps. */
export type Direction = 'enter' | 'exit';

/** What differs between the two wherever it matters. Each step of the way has such a table, too. */
interface DirectionTerms {
  word: '进场' | '退场';
  /** What names an apply, a notice and a confirmation sheet, in records and parameters. */
  ids: { apply: string; notice: string; sheet: string };
}

export const DIRECTIONS = {
  enter: {
    word: '进场',
    ids: { apply: 'enterApplyId', notice: 'enterNoticeId', sheet: 'enterConfirmId' },
  },
  exit: {
    word: '退场',
    ids: { apply: 'exitApplyId', notice: 'exitNoticeId', sheet: 'exitConfirmId' },
  },
} as const satisfies Record<Direction, DirectionTerms>;
