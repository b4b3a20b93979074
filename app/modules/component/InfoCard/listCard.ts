import { px2dp } from '@/VyComponent/base/metrics';

/** The place of a card in a list: a little off the edges of the screen. */
export const listCard = { width: 'auto', marginHorizontal: px2dp(8) } as const;
