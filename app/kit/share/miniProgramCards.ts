import { MINI_PROGRAM_TYPE, STATIC_PATH } from '@/config/env';
import { CUSTOMER_MINI_PROGRAM, LEAGUE_MINI_PROGRAM, SITE_URL } from '@/config/settings';
import type { MiniProgramShare } from '@/platform/wechat';

const cardOf =
  (userName: string) =>
  (title: string, picture: string, path: string): MiniProgramShare => ({
    title,
    description: title,
    userName,
    webpageUrl: SITE_URL,
    thumbImageUrl: `${STATIC_PATH}/${picture}.png`,
    path,
    miniProgramType: MINI_PROGRAM_TYPE,
  });

/** A card that opens a page of the mini program in which customers find their orders and bills. */
export const customerCard = cardOf(CUSTOMER_MINI_PROGRAM);

/** The same for customers of joint ventures. */
export const leagueCard = cardOf(LEAGUE_MINI_PROGRAM);
