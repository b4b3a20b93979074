export const MOST_TIERS = 10;

/** Tiers are counted from 1. */
export const tierName = (number: number) => `档位${'一二三四五六七八九十'[number - 1]}`;
