import { MINI_PROGRAM_TYPE, STATIC_PATH } from '@/config/env';
import { LEAGUE_MINI_PROGRAM, SITE_URL } from '@/config/settings';
import type { MiniProgramShare } from '@/platform/wechat';

/** The card of a page in the mini program of the league business's customers. */
export const leagueCard = (title: string, picture: string, path: string): MiniProgramShare => ({
  title,
  description: title,
  userName: LEAGUE_MINI_PROGRAM,
  webpageUrl: SITE_URL,
  thumbImageUrl: `${STATIC_PATH}/${picture}.png`,
  path,
  miniProgramType: MINI_PROGRAM_TYPE,
});
