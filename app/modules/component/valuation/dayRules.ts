import { plain, type Sentence, sentence } from '@/kit/sentence/sentence';

type Time = string | null | undefined;

/**
 * How many days' rent is due for the day of entry or exit: if the device moves before the first of two times, after the
 * second one, or in between.
 */
export const DAY_RULES = {
  Entry: { moving: '进场', before: 1, after: 0, middle: 0.5 },
  Exit: { moving: '退场', before: 0, after: 1, middle: 0.5 },
};

export function dayRule(day: keyof typeof DAY_RULES, first: Time, second: Time): Sentence {
  const { moving, before, after, middle } = DAY_RULES[day];
  const counts = plain(`${moving}计`);
  return sentence`${first} 前(不含)${counts} ${before} 天租金，${second} 及之后${counts} ${after} 天租金，期间${counts} ${middle} 天租金`;
}
